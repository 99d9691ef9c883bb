import { FileText, Pause, Play } from 'lucide-react';
import { useEffect, useState } from 'react';
import { remainingTime, ScaleButton, usePlayback } from '@/widgets';
import type { TestQuestionProps } from '../contract';
import styles from './SoundBar.module.css';

/** Plays a question's sound. Nothing plays before it is pressed, and it ends with the question. */
function AudioPlayerBar({ address }: { address: string | undefined }) {
  const [hasFailed, setFailed] = useState(false);
  const [{ isPlaying, progress, currentTime, duration, isLoaded }, playback] = usePlayback(undefined, {
    onError: () => {
      playback.pause();
      setFailed(true);
    },
  });
  useEffect(() => playback.load(address), [playback, address]);

  // A failure is no reason to wait any longer.
  const isTrackLoaded = isLoaded || hasFailed;
  const hasEnded = !isPlaying && progress === 1;
  const time = duration > 0 ? remainingTime(duration, hasEnded ? 0 : currentTime) : '--:--';
  return (
    <ScaleButton
      className={styles.button}
      aria-label={isPlaying ? 'Pause' : 'Play'}
      disabled={!isTrackLoaded}
      // Who types while he listens goes on typing.
      onMouseDown={(event) => event.preventDefault()}
      onPress={() => {
        if (isPlaying) playback.pause();
        else if (isLoaded) playback.play();
      }}
    >
      <span>{isPlaying ? <Pause fill="currentColor" /> : <Play fill="currentColor" />}</span>
      {isTrackLoaded ? time : '\u00a0'}
    </ScaleButton>
  );
}

/** Floats over the lower edge of a question: its sound and, in a review, what is said there. */
export const SoundBar = ({
  data,
  isResultAnswerView,
  openScript,
}: Pick<TestQuestionProps, 'data' | 'isResultAnswerView' | 'openScript'>) => (
  <div className={styles.bar}>
    <AudioPlayerBar address={data.audioInstruction} />
    {isResultAnswerView && (
      <ScaleButton className={styles.button} onPress={openScript}>
        <span>
          <FileText />
        </span>
        Tapescript
      </ScaleButton>
    )}
  </div>
);
