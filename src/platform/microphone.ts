/** Something that is being recorded. */
export interface Recording {
  pause(): void;
  resume(): void;
  /** Ends it, and answers what was heard, in a format that this browser plays. */
  stop(): Promise<Blob>;
}

/** An open microphone, which the browser shows until it is closed. */
export interface Microphone {
  record(): Recording;
  close(): void;
}

/** Asks the user if need be. Null when there is no microphone, or the app may not use it. */
export async function openMicrophone(): Promise<Microphone | null> {
  let stream: MediaStream;
  try {
    // Only pages from https or this machine have media devices at all.
    stream = await navigator.mediaDevices.getUserMedia({ audio: { channelCount: 1 } });
  } catch {
    return null;
  }
  return {
    record() {
      const recorder = new MediaRecorder(stream);
      const parts: Blob[] = [];
      recorder.addEventListener('dataavailable', ({ data }) => parts.push(data));
      const ended = new Promise<void>((resolve) => recorder.addEventListener('stop', () => resolve()));
      // A microphone may be gone, as when a headset was pulled out. Then there is nothing to hear.
      const isThere = stream.active;
      if (isThere) recorder.start();
      return {
        pause: () => recorder.state === 'recording' && recorder.pause(),
        resume: () => recorder.state === 'paused' && recorder.resume(),
        async stop() {
          if (recorder.state !== 'inactive') recorder.stop();
          if (isThere) await ended;
          return new Blob(parts, { type: recorder.mimeType });
        },
      };
    },
    close() {
      for (const track of stream.getTracks()) track.stop();
    },
  };
}
