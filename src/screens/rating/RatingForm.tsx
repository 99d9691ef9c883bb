/*
 * Draws the rating screen from values its parent holds: each touch leaves through a callback, and
 * the result comes back in as new data. RatingForm looks up the chosen reaction and, once there is
 * one, hands it with its reasons to Reasons, which colours a panel and ends in the text field of
 * Review. The only state kept here is whether that field has the focus, which decides together
 * with the keyboard's height how much room is held free below it.
 */
import { Check, ThumbsDown, ThumbsUp, X } from 'lucide-react';
import { type CSSProperties, type PointerEvent, useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { UIStrings, useLanguage } from '@/core';
import { Candy, Mascot, type MascotPose, Stars } from '@/img';
import { keyboard, smooth } from '@/platform';
import { ScaleButton } from '@/widgets';
import type { RatingData, Reason } from './RatingApp';
import styles from './RatingForm.module.css';
import { RatingReactions, type Reaction } from './reactions';

interface Props {
  data: RatingData;
  /** Those of the chosen reaction. */
  reasons: Reason[];
  /** The name comes from the account and stays as it is. */
  hasAccount: boolean;
  /**
   * Each call from this form carries one changed field, such as { isNotShowAgain: true }, so
   * whoever receives it has to keep the rest of the data.
   */
  onChange(changes: Partial<RatingData>): void;
  onStar(score: number): void;
  onReaction(reaction: number): void;
  onReason(reason: Reason): void;
  onVote(): void;
  /**
   * The cross at the top and the Cancel button both end here.
   */
  onPass(): void;
}

/**
 * A star is filled when its number is at most data.Score, but pressed only when equal: a score of
 * 3 fills the first three, and the third alone is announced as pressed.
 */
const scores = [1, 2, 3, 4, 5];
/**
 * Indexed by the score, with place 0 for no star yet: a score of 2 gives 'oops', 5 gives 'cheer'.
 * A score outside 0 to 5 falls back to 'hello'.
 */
const poses: MascotPose[] = ['hello', 'oops', 'oops', 'hello', 'cheer', 'cheer'];
/**
 * Indexed by IdReaction, so the order must follow the ids in RatingReactions. An id without an
 * icon here is drawn as ThumbsUp.
 */
const icons = [ThumbsUp, ThumbsDown];

/** Takes the keyboard away when the user touches anything else. */
function closeKeyboard({ target }: PointerEvent): void {
  const { activeElement } = document;
  // A touch on the focused field itself must not blur it, or the caret could not be moved without
  // closing the keyboard. The instanceof test also rules out null, as activeElement may be.
  if (activeElement !== target && activeElement instanceof HTMLElement) activeElement.blur();
}

export function RatingForm({ data, reasons, hasAccount, onChange, onStar, onReaction, onReason, onVote, onPass }: Props) {
  const language = useLanguage();
  // Stays undefined until an id matches, which leaves the reasons panel out. The panel depends on
  // the object found, not on the id, because 0 is a valid id and would count as false.
  const reaction = RatingReactions.find(({ IdReaction }) => IdReaction === data.IdReaction);
  return (
    <main className={styles.page} onPointerDown={closeKeyboard}>
      <header className={styles.header}>
        <h1>{UIStrings.ReviewContent[language]}</h1>
        <ScaleButton className={styles.close} aria-label={UIStrings.Close[language]} onPress={onPass}>
          <Candy icon={X} color="coral" />
        </ScaleButton>
      </header>

      <section className={styles.card}>
        <Mascot className={styles.mascot} pose={poses[data.Score] ?? 'hello'} />
        <div className={styles.stars}>
          {scores.map((score) => (
            <ScaleButton
              key={score}
              aria-label={`${score} / 5 ${UIStrings.stars[language]}`}
              aria-pressed={data.Score === score}
              onPress={() => onStar(score)}
            >
              <Stars value={score <= data.Score ? 1 : 0} color="#FFD157" emptyColor="#D3D8DE" />
            </ScaleButton>
          ))}
        </div>

        <label className={styles.field}>
          <span>{UIStrings.FullName[language]}</span>
          <input
            value={data.FullName}
            readOnly={hasAccount}
            autoComplete="name"
            onChange={({ target }) => onChange({ FullName: target.value })}
          />
        </label>

        <div className={styles.reactions}>
          {RatingReactions.map(({ IdReaction, name, chosen }) => {
            const isChosen = IdReaction === data.IdReaction;
            return (
              <ScaleButton
                key={IdReaction}
                className={styles.reaction}
                style={isChosen ? { backgroundColor: chosen.background, borderColor: chosen.border } : undefined}
                aria-label={name[language]}
                aria-pressed={isChosen}
                onPress={() => onReaction(IdReaction)}
              >
                <Candy icon={icons[IdReaction] ?? ThumbsUp} color={IdReaction === 0 ? 'leaf' : 'coral'} />
              </ScaleButton>
            );
          })}
        </div>

        {reaction && <Reasons {...{ reaction, reasons, data, onChange, onReason }} />}
      </section>

      <footer className={styles.footer}>
        <label className={styles.box}>
          <input
            className={styles.checkbox}
            type="checkbox"
            checked={data.isNotShowAgain}
            onChange={({ target }) => onChange({ isNotShowAgain: target.checked })}
          />
          <span className={styles.tick}>{data.isNotShowAgain && <Check />}</span>
          {UIStrings.DonotShowFormAgain[language]}
        </label>
        <ScaleButton className={`${styles.button} ${styles.submit}`} onPress={onVote}>
          {UIStrings.rating_Submit[language]}
        </ScaleButton>
        <ScaleButton className={`${styles.button} ${styles.cancel}`} onPress={onPass}>
          {UIStrings.Cancel[language]}
        </ScaleButton>
      </footer>
    </main>
  );
}

/**
 * The reaction is required here: the form draws this panel only after finding one.
 */
interface ReasonsProps extends Pick<Props, 'reasons' | 'data' | 'onChange' | 'onReason'> {
  reaction: Reaction;
}

function Reasons({ reaction, reasons, data, onChange, onReason }: ReasonsProps) {
  const language = useLanguage();
  // Custom properties set on the panel are inherited, so the style sheet can use the reaction's
  // colours for anything inside it. The cast is needed because CSSProperties does not know names
  // that begin with two dashes.
  const colors = { '--chosen': reaction.chosen.background, '--edge': reaction.chosen.border } as CSSProperties;
  return (
    <div className={styles.panel} style={colors}>
      <p>{reaction.prompt[language]}</p>
      {reasons.length > 0 && (
        <div className={styles.reasons}>
          {reasons.map((reason) => (
            <ScaleButton
              key={reason.IdReviewTitle}
              className={styles.reason}
              aria-pressed={reason.IdReviewTitle === data.TitleId}
              onPress={() => onReason(reason)}
            >
              {language === 0 ? reason.TitleEn : reason.Title}
            </ScaleButton>
          ))}
        </div>
      )}
      <Review text={data.Description} onChange={(Description) => onChange({ Description })} />
    </div>
  );
}

/** The field of the review, which stays above the keyboard while the user writes. */
function Review({ text, onChange }: { text: string; onChange(text: string): void }) {
  const language = useLanguage();
  const field = useRef<HTMLTextAreaElement>(null);
  const [isWriting, setWriting] = useState(false);
  // React calls both functions without their object, and draws this field again whenever the
  // height reported differs from the last.
  const covered = useSyncExternalStore(keyboard.subscribe, keyboard.height);
  // The keyboard may be open for the name field instead: then a height of 300 still counts as 0
  // here, and the review neither reserves space nor scrolls.
  const space = isWriting ? covered : 0;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the place of the field depends on the space below it
  useEffect(() => {
    // Effects run after the new margin is on the textarea, so the scroll already respects it: with
    // a space of 300 the field's lower edge aims 300 pixels above the end of the view. It runs on
    // focus and again as the keyboard's height changes.
    if (isWriting) field.current?.scrollIntoView({ block: 'end', behavior: smooth() });
  }, [isWriting, space]);
  return (
    <textarea
      ref={field}
      className={styles.review}
      style={{ scrollMarginBottom: space }}
      rows={3}
      placeholder={UIStrings.rating_Your_review[language]}
      aria-label={UIStrings.rating_Your_review[language]}
      value={text}
      onChange={({ target }) => onChange(target.value)}
      onFocus={() => setWriting(true)}
      onBlur={() => setWriting(false)}
    />
  );
}
