import { type BookPage, useLanguage } from '@/core';
import { ScaleButton } from '@/widgets';
import type { PageEvents } from '../types';
import { words } from '../words';
import gamePicture from './img/btn-rg.svg';
import notesPicture from './img/btn-tn.svg';
import workbookPicture from './img/btn-wb.svg';
import styles from './PageFlip.module.css';

interface Props {
  page: BookPage | undefined;
  /** Of a button. */
  size: number;
  /** From the lower edge of the pages. */
  bottom: number;
  events: PageEvents;
}

/** What the lesson of a page has to offer: the teacher's notes, its review game and its workbook. */
export function LessonButtons({ page, size, bottom, events }: Props) {
  const language = useLanguage();
  if (!page) return null;
  const { TN, Review, WB } = page;
  const buttons = [
    TN && { text: words.notes, picture: notesPicture, press: () => events.showReview(TN) },
    Review && { text: words.review, picture: gamePicture, press: () => events.showReview(Review) },
    WB && { text: words.workbook, picture: workbookPicture, press: () => events.onPressSlide(WB) },
  ].filter((button) => !!button);
  if (buttons.length === 0) return null;
  return (
    <div className={styles.lesson} style={{ bottom, gap: size * 0.2 }}>
      {buttons.map(({ text, picture, press }) => (
        <ScaleButton key={picture} aria-label={text[language]} onPress={press}>
          <img src={picture} alt="" width={size} height={size} draggable={false} />
        </ScaleButton>
      ))}
    </div>
  );
}
