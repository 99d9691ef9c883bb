/*
 * Runs the start of the app: checks the catalogue, lets DownloadSource work if changed rows are
 * still to be acknowledged, and then goes to the home screen. Each failure leads to a question
 * whose retry runs the same check again. Two refs outlive the waiting: one tells whether the
 * screen has been left, the other whether a check has already failed.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { sizeStyle } from '@/hosted/kit';
import { keyValue, network } from '@/platform';
import { DownloadSource } from '../DownloadSource';
import { databaseServices } from '../databaseServices';
import { glimra } from '../glimra';
import { images } from '../images';
import { scale } from '../sizes';
import { Background } from '../widgets/Background';
import { Loading } from '../widgets/Loading';
import { Picture } from '../widgets/Picture';
import { tellFailure } from '../widgets/tellFailure';
import styles from './EnterNameScreen.module.css';

/** Nobody is asked for a name: this alone tells that the first start has been. */
const nameSuffix = ' at Glimra';

const goHome = () => glimra.OrvoRootNavigation.reset('HomeScreen');

const sizes = { margin: 40, gap: 24, bookWidth: 166.08, bookHeight: 122.75, logoWidth: 89.14, logoHeight: 106.87 };

/** Brings the catalogue up to date, then makes room for the home screen. */
export function EnterNameScreen() {
  const [step, setStep] = useState<'check' | 'showDownload'>('check');
  // Refs, because checkContent reads them after waiting and must see the present value, not that
  // of the render in which it began.
  const isLeft = useRef(false);
  const hasFailed = useRef(false);

  const askAgain = useCallback((retry: () => void) => {
    // Whoever went back meanwhile is in the library, where this would only puzzle.
    if (!isLeft.current) tellFailure(glimra.OrvoRootNavigation.leave, retry);
  }, []);

  // Passes itself on as the retry. Changed rows without Wi-Fi also end in the question; if the
  // version was stored by then, the retry still gets true from addDB, because the flag stays false
  // until the rows are acknowledged.
  const checkContent = useCallback(async () => {
    setStep('check');
    try {
      const isDue = await databaseServices.addDB({ isSecondTry: hasFailed.current });
      const isWifi = (await network.fetch()).type === 'wifi';
      if (isLeft.current) return;
      if (!isDue) goHome();
      else if (isWifi) setStep('showDownload');
      else askAgain(checkContent);
    } catch {
      // Stays set for as long as the screen lives: from the second check on, addDB logs a failed
      // list and goes on with what the device has.
      hasFailed.current = true;
      askAgain(checkContent);
    }
  }, [askAgain]);

  useEffect(() => {
    // The ref survives a new run of the effect, whose cleanup has set it to true. Without this
    // line the check would end without going anywhere.
    isLeft.current = false;
    if (!keyValue.get('name')) keyValue.set('name', nameSuffix);
    void checkContent();
    return () => {
      isLeft.current = true;
    };
  }, [checkContent]);

  return (
    <>
      <Background />
      <div className={styles.screen} style={sizeStyle(scale, sizes)}>
        <Picture source={images.logo_book} className={styles.book} />
        <Picture source={images.bg_welcome} text="Glimra" className={styles.welcome} />
        <Picture source={images.logo} className={styles.logo} />
      </div>
      {step === 'check' ? (
        <Loading />
      ) : (
        <div className={styles.dim}>
          <DownloadSource onDone={() => isLeft.current || goHome()} onError={() => askAgain(checkContent)} />
        </div>
      )}
    </>
  );
}
