import { useEffect, useRef, useState } from 'react';
import { Logo } from '@/img';
import { addBackHandler, logger } from '@/platform';
import { config } from './config';
import styles from './FlashScreen.module.css';
import { NavigationService } from './NavigationService';
import type { ScreenProps } from './routes';

const endDelay = 200;
/** A video that has not begun by then is not worth the wait. */
const patience = 5000;

/** Plays the maker's intro, or fades the logo in, then gives its place to the screen that the user wants. */
export function FlashScreen({ route }: ScreenProps<'FlashSc'>) {
  const { params } = route;
  const video = useRef<HTMLVideoElement>(null);
  const [showsLogo, setShowsLogo] = useState(false);
  const endTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const end = () => {
    clearTimeout(endTimer.current);
    endTimer.current = setTimeout(() => NavigationService.replace(params.NextScreen, params as never), endDelay);
  };

  useEffect(() => {
    const player = video.current;
    const giveUp = (error: unknown) => {
      if (!player?.isConnected) return;
      logger.warn('Error in FlashScreen: ', error);
      setShowsLogo(true);
    };
    player?.play().catch(giveUp);
    const startTimer = setTimeout(() => player?.currentTime === 0 && giveUp('It does not begin.'), patience);
    const release = addBackHandler(() => {
      NavigationService.pop();
      return true;
    });
    return () => {
      clearTimeout(startTimer);
      clearTimeout(endTimer.current);
      release();
    };
  }, []);

  return (
    <div className={styles.screen}>
      {!showsLogo && (
        <video
          ref={video}
          className={styles.video}
          src={`${config.BaseUrlVerizizAzirivApi}Content/videos/videoIntroZor.mp4`}
          playsInline
          onEnded={end}
          onError={() => setShowsLogo(true)}
        />
      )}
      {showsLogo && <Logo className={styles.logo} onAnimationEnd={end} />}
    </div>
  );
}
