import lottie from 'lottie-web/build/player/lottie_light';
import { useEffect, useRef } from 'react';
import styles from './Splash.module.css';
import SplashAnimation from './SplashAnimation.json';

/** Shown while the dictionary is made ready. */
export function Splash() {
  const box = useRef<HTMLDivElement>(null);
  useEffect(() => {
    const animation = lottie.loadAnimation({ container: box.current as HTMLDivElement, animationData: SplashAnimation });
    return () => animation.destroy();
  }, []);
  return (
    <div className={styles.splash}>
      <div ref={box} className={styles.animation} />
      <p>Pelorin</p>
    </div>
  );
}
