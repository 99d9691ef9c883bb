import { useCallback, useEffect, useRef, useState } from 'react';
import { config, NavigationService, type ScreenProps, type ViewerRoute } from '@/core';
import { Logo } from '@/img';
import { device, logger } from '@/platform';
import styles from './FlashScreen.module.css';

const endDelay = 200;
/** A video that stands still for so long is not worth the wait. */
const patience = 2000;

function fetchViewer(route: ViewerRoute): Promise<unknown> {
  if (route === 'GameScreenSc') return import('@/viewers/lesson');
  return route === 'eWBSc' || route === 'BookTemplateSC' ? import('@/viewers/pagebook') : import('@/viewers/readers');
}

/** Plays the maker's intro, or fades the logo in, then gives its place to the screen that the user wants. */
export function FlashScreen({ route }: ScreenProps<'FlashSc'>) {
  const { params } = route;
  const video = useRef<HTMLVideoElement>(null);
  const [showsLogo, setShowsLogo] = useState(false);
  const endTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const fail = useCallback((error: unknown) => {
    if (!video.current) return;
    logger.warn('Error in FlashScreen: ', error);
    setShowsLogo(true);
  }, []);
  const end = () => {
    clearTimeout(endTimer.current);
    endTimer.current = setTimeout(() => {
      if (NavigationService.getCurrentScreen()?.key === route.key) NavigationService.replace(params.NextScreen, params as never);
      // A notice has opened a screen above this one: the logo begins when the user comes back.
      else setShowsLogo(true);
    }, endDelay);
  };

  useEffect(() => {
    // Its code comes meanwhile. If it doesn't, the viewer itself says so.
    fetchViewer(params.NextScreen).catch(() => {});
  }, [params]);

  useEffect(() => {
    video.current?.play().catch(fail);
    let position = 0;
    const watch = setInterval(() => {
      const player = video.current;
      if (player && !player.ended && player.currentTime === position) fail('The video stands still.');
      position = player?.currentTime ?? 0;
    }, patience);
    return () => {
      clearInterval(watch);
      clearTimeout(endTimer.current);
      logger.info('FlashScreen componentWillUnmount');
    };
  }, [fail]);

  return (
    <div className={styles.screen} data-notch={(device.system === 'ios' && device.hasNotch) || undefined}>
      {!showsLogo && (
        <video
          ref={video}
          className={styles.video}
          src={`${config.BaseUrlVerizizAzirivApi}Content/videos/videoIntroZor.mp4`}
          playsInline
          onEnded={end}
          onError={(event) => fail(event.currentTarget.error?.message)}
        />
      )}
      {showsLogo && <Logo className={styles.logo} onAnimationEnd={end} />}
    </div>
  );
}
