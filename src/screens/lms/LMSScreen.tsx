/*
 * Shows a notice with the address of the web site where the classes are used, and nothing of a
 * class itself. The arrow and the close button share one way out, which pops the screen from
 * NavigationService.
 */
import { ArrowLeft } from 'lucide-react';
import { useEffect } from 'react';
import { config, NavigationService, UIStrings, useLanguage } from '@/core';
import { LmsImages } from '@/img';
import { lockLandscape } from '@/platform';
import { ScaleButton } from '@/widgets';
import styles from './LMSScreen.module.css';

const leave = () => NavigationService.pop();

/** Sends whoever looks for the classes to the web site. */
export function LMSScreen() {
  const language = useLanguage();
  // The empty list keeps the lock from being asked for again at each drawing, such as after a
  // change of language.
  useEffect(lockLandscape, []);
  return (
    <main className={styles.screen}>
      <img className={styles.ground} {...LmsImages.landing} alt="" />
      <ScaleButton className={styles.back} aria-label={UIStrings.Back[language]} onPress={leave}>
        <ArrowLeft />
      </ScaleButton>
      <img className={styles.logo} {...LmsImages.logo} alt="" />
      <div className={styles.notice}>
        <p>
          {UIStrings.VisitWebsitePelorinToUseLMS[language]}
          <b>{config.BaseUrlPelorin}</b>
        </p>
      </div>
      <ScaleButton className={styles.close} onPress={leave}>
        {UIStrings.Close[language]}
      </ScaleButton>
    </main>
  );
}
