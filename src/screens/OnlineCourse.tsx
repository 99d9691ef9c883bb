/*
 * Draws a fixed notice in English or Vietnamese, on a screen held in landscape. The texts are put
 * together once, when the module loads, as pairs from which the component takes the one for the
 * current language. Both buttons do the same: they pop this screen off the navigation stack.
 */
import { ArrowLeft } from 'lucide-react';
import { type ReactNode, useEffect } from 'react';
import { NavigationService, UIStrings, useLanguage } from '@/core';
import { Mascot } from '@/img';
import { device, lockLandscape } from '@/platform';
import { ScaleButton } from '@/widgets';
import styles from './OnlineCourse.module.css';

/**
 * Index 1 is Vietnamese, as in the pairs below; only their Vietnamese halves use this form of
 * address.
 */
const customer = UIStrings.Dear_customer_student[1];

/**
 * The language is a number that indexes each pair, so English must stay first. Breaks are written
 * as `{'\n'}` within JSX because JSX folds the line ends of the source into spaces.
 */
const texts: Record<'greeting' | 'notice' | 'closing', readonly [english: ReactNode, vietnamese: ReactNode]> = {
  greeting: ['Dear customer/ student of the POMVALE course of PELORIN', `${customer}\nđến với khóa học POMVALE của PELORIN`],
  notice: [
    'Regarding the starting date and schedule,\nPelorin support staff will contact you by phone as soon as possible.',
    <>
      Về thời gian bắt đầu học và lịch học cụ thể, nhân viên hỗ trợ Pelorin sẽ liên hệ{'\n'}trực tiếp đến <b>{customer}</b> qua
      điện thoại trong thời gian sớm nhất.
    </>,
  ],
  closing: [
    'The mission and responsibility of Pelorin is to provide the customer with the best service and results. Sincerely',
    <>
      Mang lại hiệu quả tốt nhất cho khóa học của <em>{customer}</em>
      {'\n'}là sứ mệnh và trách nhiệm của Pelorin. Trân trọng!
    </>,
  ],
};

const hide = () => NavigationService.pop();

/** Tells that the staff will call about the live course: there is nothing to open. */
export function OnlineCourse() {
  const language = useLanguage();
  // Handed over as the effect itself, so it runs once on arrival, and a function it returned would
  // run on leaving.
  useEffect(lockLandscape, []);

  // `|| undefined` makes React leave the attribute out. A plain false would be written as
  // `data-notch="false"`, which a selector for `[data-notch]` still matches.
  return (
    <main className={styles.screen} data-notch={(device.system === 'ios' && device.hasNotch) || undefined}>
      <header>
        <ScaleButton className={styles.back} aria-label={UIStrings.Back[language]} onPress={hide}>
          <ArrowLeft />
        </ScaleButton>
        <h1>{UIStrings.Alert[language]}</h1>
      </header>
      <div className={styles.body}>
        <Mascot className={styles.picture} />
        <h2>{UIStrings.Welcome[language]}</h2>
        <p className={styles.greeting}>{texts.greeting[language]}</p>
        <p className={styles.notice}>{texts.notice[language]}</p>
        <p className={styles.closing}>{texts.closing[language]}</p>
        <ScaleButton className={styles.close} onPress={hide}>
          {UIStrings.Close[language]}
        </ScaleButton>
      </div>
    </main>
  );
}
