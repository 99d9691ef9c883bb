/*
 * Hands each new address to a playback object and draws what that reports back: whether the sound
 * is playing, and whether an address is there whose sound is not loaded yet.
 */
import { Volume2 } from 'lucide-react';
import { useEffect } from 'react';
import { logger } from '@/platform';
import { ScaleButton, usePlayback } from '@/widgets';
import styles from './ListeningButton.module.css';

/** Plays what the question asks for; rings spread while it sounds. Grey until the sound is there. */
export function ListeningButton({ address }: { address: string | undefined }) {
  const [{ isPlaying, isLoaded }, playback] = usePlayback(undefined, {
    onError: () => logger.warn('ListeningButton load audio faild', address),
  });
  useEffect(() => {
    // Without an address nothing is loaded, and the button is not marked as missing either.
    if (address) playback.load(address);
  }, [playback, address]);
  return (
    <ScaleButton
      className={styles.button}
      aria-label="Listen"
      data-playing={isPlaying || undefined}
      data-missing={(Boolean(address) && !isLoaded) || undefined}
      delayTime={250}
      onPress={() => {
        // A press while the sound is loading or playing is dropped, so it cannot start over
        // midway.
        if (isLoaded && !isPlaying) playback.play(0);
      }}
    >
      <Volume2 />
    </ScaleButton>
  );
}
