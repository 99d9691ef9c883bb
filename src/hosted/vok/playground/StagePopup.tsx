/*
 * Draws what a pupil sees when a stage ends. A stage with an entry in closings gets a sheet with
 * its text and buttons; one without gets the full page made for grammar. Either way the choice
 * goes up through onChoose, and the playground decides what follows from it.
 */
import { X } from 'lucide-react';
import { upright } from '@/platform';
import { ScaleButton } from '@/widgets';
import { Smile } from '../pictures';
import { closings, type Way } from './closings';
import styles from './StagePopup.module.css';
import type { LessonStageId } from './stages';

interface StagePopupProps {
  /** The stage that ends. */
  stage: LessonStageId;
  /** Of the grammar film. */
  name?: string;
  /** Whether the lesson has the part that would come next. */
  hasNextPart: boolean;
  /**
   * Tells which way to go on; hiding the popup is left to the receiver.
   */
  onChoose(way: Way): void;
  /**
   * Used by the grammar page alone: it closes the popup without choosing a way, so the stage stays
   * as it is.
   */
  onClose(): void;
}

/** A sheet that ends a stage. Without a next part it doesn't offer one. */
export function StagePopup({ stage, name = '', hasNextPart, onChoose, onClose }: StagePopupProps) {
  const closing = closings[stage];
  // The name is needed here and nowhere else, because the sheets take all their words from
  // closings.
  if (!closing) return <GrammarPopup name={name} hasNextPart={hasNextPart} onChoose={onChoose} onClose={onClose} />;
  const { title, description, buttons } = closing;
  // The description loses its last question for the same reason: 'You did it. Ready for more?'
  // becomes 'You did it.' The pattern may not cross a full stop, so the question needs a sentence
  // before it; a text that doesn't end in a question mark stays whole.
  const offered = hasNextPart ? buttons : buttons.filter(({ way }) => way !== 'next');
  return (
    <section className={styles.sheet}>
      <h2>{title}</h2>
      {description && <p>{hasNextPart ? description : description.replace(/ [^.]*\?$/, '')}</p>}
      <div className={styles.buttons}>
        {offered.map(({ title: caption, look, way }) => (
          <ScaleButton key={caption} className={styles.button} data-look={look} onPress={() => onChoose(way)}>
            {caption}
          </ScaleButton>
        ))}
      </div>
    </section>
  );
}

/** The page that ends the grammar stage. */
const GrammarPopup = ({ name, hasNextPart, onChoose, onClose }: Omit<StagePopupProps, 'stage'>) => (
  <section className={styles.page} style={{ height: upright.height() }}>
    <header>
      <ScaleButton className={styles.close} aria-label="Close" onPress={onClose}>
        <X size={28} strokeWidth={2.5} />
      </ScaleButton>
    </header>
    <div className={styles.middle}>
      <Smile className={styles.smile} />
      <h2>Well Done !</h2>
      <p>
        You completed the vocabulary and grammar activities for <b>{name}. </b>
        {hasNextPart && 'Now it’s time to watch the video. Are you ready?'}
      </p>
    </div>
    <ScaleButton className={styles.start} onPress={() => onChoose(hasNextPart ? 'next' : 'leave')}>
      {hasNextPart ? 'Start the video now' : 'Close'}
    </ScaleButton>
  </section>
);
