import { Volume2 } from 'lucide-react';
import { useEffect, useState } from 'react';
import { logger } from '@/platform';
import { ScaleButton, usePlayback } from '@/widgets';
import styles from './ListeningButton.module.css';

/** Plays what the question asks for; rings spread while it sounds. Grey until the sound is there. */
export function ListeningButton({ address }: { address: string | undefined }) {
  const [isThere, setThere] = useState(false);
  const [{ isPlaying }, playback] = usePlayback(undefined, {
    onLoad: () => setThere(true),
    onError: () => logger.warn('ListeningButton load audio faild', address),
  });
  useEffect(() => {
    if (address) playback.load(address);
  }, [playback, address]);
  return (
    <ScaleButton
      className={styles.button}
      aria-label="Listen"
      data-playing={isPlaying || undefined}
      data-missing={(Boolean(address) && !isThere) || undefined}
      delayTime={250}
      onPress={() => {
        if (isThere && !isPlaying) playback.play(0);
      }}
    >
      <Volume2 />
    </ScaleButton>
  );
}
