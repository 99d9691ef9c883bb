import { ArrowLeft } from 'lucide-react';
import { UIStrings, useLanguage } from '@/core';
import { pressBack } from '@/platform';
import styles from './BackArrow.module.css';
import { ScaleButton } from './ScaleButton';

/**
 * A press of Back, where a screen has no arrow or something covers it: on an iPhone whose app lies on the home screen there is no
 * other one. `isLate`: most of what it leads out of is over before anybody wants to.
 */
export const BackArrow = ({ isLate }: { isLate?: boolean }) => (
  <ScaleButton
    className={styles.arrow}
    data-late={isLate || undefined}
    aria-label={UIStrings.Back[useLanguage()]}
    onPress={pressBack}
  >
    <ArrowLeft />
  </ScaleButton>
);
