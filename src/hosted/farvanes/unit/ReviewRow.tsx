/*
 * Draws one review of a unit as a button with its picture, title and best score. `activated`
 * decides the rest: a locked row is disabled, grey, and shows a lock and dashes in place of the
 * percent.
 */
import { ChevronRight, Lock } from 'lucide-react';
import type { CSSProperties } from 'react';
import { I18n } from '../farvanes';
import { inked } from '../widgets/inked';
import { usePressGuard } from '../widgets/usePressGuard';
import { ReviewPicture } from './ReviewPicture';
import styles from './ReviewRow.module.css';

interface ReviewRowProps {
  /** 1 to 4. */
  reviewNumber: number;
  title: string;
  /** Percent of the best try. */
  completed: number;
  /** It can be opened. */
  activated: boolean;
  onPress(): void;
}

/**
 * From and to colour by review number, so number 2 takes the orange pair.
 */
const colors = [
  ['#A2E1EF', '#51C2E0'],
  ['#F0B089', '#E07031'],
  ['#A3A2EB', '#4E4CD4'],
  ['#9CDFC7', '#44B88B'],
];
const locked = ['#C5D2E0', '#9CABBD'];

export function ReviewRow({ reviewNumber, title, completed, activated, onPress }: ReviewRowProps) {
  const t = I18n.useTexts();
  const press = usePressGuard(onPress);
  // A locked row falls back on the grey pair, and so would a number outside 1 to 4. Its `--done`
  // is 100%, whatever `completed` says.
  const [from, to] = ((activated && colors[reviewNumber - 1]) || locked).map((color) => inked(color));
  return (
    <button
      type="button"
      className={styles.row}
      style={{ '--from': from, '--to': to, '--done': `${activated ? completed : 100}%` } as CSSProperties}
      disabled={!activated}
      onClick={press}
    >
      <span className={styles.picture}>
        <ReviewPicture reviewNumber={reviewNumber} />
      </span>
      <span className={styles.texts}>
        <strong>{title}</strong>
        <span>
          {t('Progress')} {activated ? `${completed}%` : '--'}
        </span>
      </span>
      {activated ? <ChevronRight /> : <Lock />}
    </button>
  );
}
