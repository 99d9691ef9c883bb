import { useEffect, useRef } from 'react';
import styles from './Splash.module.css';

/** Shown while the dictionary is made ready. */
export function Splash() {
  const box = useRef<HTMLDivElement>(null);
  useEffect(() => {
    // The dictionary doesn't wait for its picture: the player is larger than the dictionary's own code.
    const animation = import('./splashAnimation')
      .then(({ playSplash }) => box.current && playSplash(box.current))
      .catch(() => null);
    return () => void animation.then((shown) => shown?.destroy());
  }, []);
  return (
    <div className={styles.splash}>
      <div ref={box} className={styles.animation} />
      <p>Pelorin</p>
    </div>
  );
}
