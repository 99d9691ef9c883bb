/*
 * Draws one online lesson as a card with its start date and time, its link and, where there is
 * any, its content. The button hands the link to join, which trims and completes it and has it
 * opened outside the app. Without a link a press does nothing, and without a start both time
 * fields stay empty.
 */
import { Calendar, Clock } from 'lucide-react';
import { type LmsSchedule, tellUser, UIStrings, useLanguage } from '@/core';
import { ColorIcon } from '@/img';
import { device, openOutside } from '@/platform';
import { helper } from '@/services';
import { ScaleButton } from '@/widgets';
import styles from './LessonBlock.module.css';
import { LinkFavicon } from './LinkFavicon';

/** Teachers paste it, with blanks around. A bare host would be taken for a page of this app. */
function join(pasted: string): void {
  const url = pasted.trim();
  if (!openOutside(/^[a-z][a-z\d+.-]*:\/\//i.test(url) ? url : `https://${url}`)) tellUser('URLInvalid');
}

/** An online lesson: when it begins, where it is held, and the way there. */
export function LessonBlock({ lesson: { StartDate, Url, Content } }: { lesson: LmsSchedule }) {
  const language = useLanguage();
  return (
    <section className={styles.lesson} data-tablet={device.isTablet || undefined}>
      <div className={styles.side}>
        <ColorIcon name="calendar" />
      </div>
      <dl>
        <dt>{UIStrings.Time[language]}:</dt>
        <dd className={styles.pill}>
          <Calendar />
          <span>{StartDate && helper.FormatDate(StartDate)}</span>
          <hr />
          <Clock />
          <span>{StartDate && helper.FormatTime(StartDate)}</span>
        </dd>
        <dt>{UIStrings.LinkClass[language]}:</dt>
        <dd className={styles.pill}>
          <LinkFavicon source={Url} />
          <span>{Url}</span>
        </dd>
        {Content && (
          <>
            <dt>{'Nội dung\nbài học:'}</dt>
            <dd className={styles.content}>{Content}</dd>
          </>
        )}
      </dl>
      <ScaleButton className={styles.join} onPress={() => Url && join(Url)}>
        {UIStrings.Join[language].toUpperCase()}
      </ScaleButton>
    </section>
  );
}
