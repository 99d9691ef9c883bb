/*
 * Takes one recording of a word. The button waits until the voice has finished; a tap then starts
 * the recording and with it the countdown, whose end stops the recording and hands the sound to
 * onRecorded. There is no button to stop sooner.
 */
import { useEffect, useState } from 'react';
import { LoadingImage } from '@/hosted/kit';
import type { Microphone, Recording } from '@/platform';
import { I18n } from '../../farvanes';
import { contentOf } from '../../server/server';
import { RecordCountdownRing } from '../CountdownRing';
import styles from './ListenAndSay.module.css';
import { RecordButton } from './RecordButton';
import type { Voice } from './useVoice';

interface SayWordProps {
  image: string | undefined;
  microphone: Microphone;
  voice: Voice;
  isPaused: boolean;
  onRecorded(sound: Blob): void;
}

/** A word that was heard is said into the microphone. */
export function SayWord({ image, microphone, voice, isPaused, onRecorded }: SayWordProps) {
  const t = I18n.useTexts();
  const [recording, setRecording] = useState<Recording | null>(null);
  // Holds the recording together with its countdown, so that a paused game doesn't fill it with
  // silence.
  useEffect(() => {
    if (isPaused) recording?.pause();
    else recording?.resume();
  }, [recording, isPaused]);

  const begin = () => {
    // Must stay inside the tap: it readies the element on which the recordings are later played
    // without one.
    voice.unlock();
    setRecording(microphone.record());
  };
  return (
    <div className={styles.saying}>
      <div className={styles.picture}>
        <LoadingImage address={contentOf(image)} isRetried={false} />
      </div>
      <RecordButton isActive={recording !== null} disabled={voice.isBusy || recording !== null} onPressRecord={begin} />
      <div className={styles.below}>
        {recording && (
          <>
            <p role="status" lang={I18n.language}>
              {t('Recording')}
            </p>
            <RecordCountdownRing pauseTimer={isPaused} onEnd={async () => onRecorded(await recording.stop())} />
          </>
        )}
      </div>
    </div>
  );
}
