/*
 * Sums up reactions in one button: pictures of the leading kinds, with a bare number or with a
 * label that names someone. A press hands the tallies of countReactions to the dialog in the
 * registry.
 */
import { AppGlobals, useLanguage } from '@/core';
import { keyValue } from '@/platform';
import { ScaleButton } from '@/widgets';
import styles from './ReactionCounter.module.css';
import { countReactions, kindName, type Reactions, reactionLabel } from './tally';

interface Props {
  reactions: Reactions;
  /** Tells only how many there are. */
  isCompact?: boolean;
}

const kindsShown = 3;

/** Who reacted, by the most used kinds. Pressed, it shows them all. */
export function ReactionCounter({ reactions, isCompact }: Props) {
  const language = useLanguage();
  const tallies = countReactions(reactions);
  // The long label is made from these three kinds too, so its others leave out a fourth kind,
  // which the dialog still lists.
  const shown = tallies.slice(0, kindsShown);
  // Reactions of kinds that the table lacks give no tally: the compact form still tells their
  // number, the long one has nobody to name.
  if (!reactions?.length || (!isCompact && shown.length === 0)) return null;
  const pictures = shown.map(({ itemEmotion }) => (
    <img key={itemEmotion.Id} src={itemEmotion.ImageUrl} alt={kindName(itemEmotion, language)} />
  ));
  return (
    <ScaleButton
      className={styles.counter}
      data-compact={isCompact}
      onPress={() => tallies.length > 0 && AppGlobals.Ref.DialogUserReaction?.show(tallies)}
    >
      {isCompact ? (
        <>
          {pictures}
          <span>{reactions.length}</span>
        </>
      ) : (
        <>
          <span>{reactionLabel(shown, keyValue.get('IdAccount'), language)}</span>
          {pictures}
        </>
      )}
    </ScaleButton>
  );
}
