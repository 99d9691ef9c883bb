interface Speech {
  /** Fulfilled when the text was spoken or stopped, or can't be spoken. */
  done: Promise<void>;
  stop(): void;
}

/** Browsers without a voice take a text and never report its end, so the end is looked for as well. */
const lookEvery = 250;
const longestPerLetter = 300;

export function speak(text: string, { language = 'en-US', rate = 1 }: { language?: string; rate?: number } = {}): Speech {
  const speaker = globalThis.speechSynthesis;
  if (!speaker || !text.trim()) return { done: Promise.resolve(), stop() {} };

  const utterance = new SpeechSynthesisUtterance(text);
  utterance.lang = language;
  utterance.rate = rate;
  const exact = language.replace('_', '-').toLowerCase();
  const voices = speaker.getVoices();
  const matching = (start: string) => voices.find((voice) => voice.lang.replace('_', '-').toLowerCase().startsWith(start));
  utterance.voice = matching(exact) ?? matching(exact.slice(0, 2)) ?? null;

  let isOver = false;
  let finish = () => {};
  const done = new Promise<void>((resolve) => {
    const latest = Date.now() + 5000 + (text.length * longestPerLetter) / rate;
    const look = setInterval(() => {
      if ((!speaker.speaking && !speaker.pending) || Date.now() > latest) finish();
    }, lookEvery);
    finish = () => {
      isOver = true;
      clearInterval(look);
      resolve();
    };
  });
  utterance.onend = finish;
  utterance.onerror = finish;
  // One voice at a time: a text still being spoken would make this one wait.
  speaker.cancel();
  speaker.speak(utterance);
  return {
    done,
    stop() {
      // Afterwards the voice may belong to another text.
      if (!isOver) speaker.cancel();
      finish();
    },
  };
}
