import { useEffect, useEffectEvent } from 'react';
import { Balloon, settingsOf } from '@/hosted/kit';
import { Logo } from '@/img';
import { Sky } from '@/widgets';
import type { CourseApp } from './authentication';
import { type HandOff, makeToken, readHandOff } from './handOff';
import styles from './LoadingScreen.module.css';

interface LoadingScreenProps {
  app: Pick<CourseApp, 'name' | 'OrvoHelper' | 'actions'>;
  /** Opens the app's first page, once the server has let the user in. */
  onSignedIn(handOff: Partial<HandOff>): void;
}

/** Long enough to see the balloon arrive, in milliseconds. */
const pause = 2000;

/** A balloon rises into the sky while the user is signed in. Failures are told, with a way to try again, by popups above. */
export function LoadingScreen({ app, onSignedIn }: LoadingScreenProps) {
  const goOn = useEffectEvent(onSignedIn);
  useEffect(() => {
    const handOff = readHandOff();
    const { IdDevice = '', IdAccount = '', Mode = '' } = handOff;
    let isLeft = false;
    let timer: ReturnType<typeof setTimeout> | undefined;
    app.OrvoHelper.setToken(makeToken(settingsOf(app.name).SECRET_KEY ?? '', handOff));
    app.actions.auth.login(IdDevice, IdAccount, Mode.toUpperCase(), (isDone) => {
      if (isDone && !isLeft) timer = setTimeout(() => goOn(handOff), pause);
    });
    return () => {
      isLeft = true;
      clearTimeout(timer);
    };
  }, [app]);

  return (
    <Sky>
      <Balloon className={styles.balloon} />
      <div className={styles.ground}>
        <svg className={styles.clouds} viewBox="0 0 1242 474" aria-hidden="true">
          <g fill="#fff" opacity="0.55">
            <circle cx="150" cy="330" r="150" />
            <circle cx="420" cy="250" r="170" />
            <circle cx="760" cy="300" r="150" />
            <circle cx="1060" cy="230" r="190" />
          </g>
          <g fill="#fff">
            <path d="M0 440h1242v40H0z" />
            <circle cx="40" cy="420" r="150" />
            <circle cx="290" cy="400" r="140" />
            <circle cx="560" cy="430" r="170" />
            <circle cx="850" cy="400" r="140" />
            <circle cx="1140" cy="420" r="170" />
          </g>
        </svg>
        <div className={styles.strip}>
          <Logo className={styles.logo} />
        </div>
      </div>
    </Sky>
  );
}
