import { ThumbsUp } from 'lucide-react';
import { useLanguage } from '@/core';
import { keyValue } from '@/platform';
import { ScaleButton } from '@/widgets';
import { words } from '../words';
import { EmotionPicker } from './EmotionPicker';
import styles from './ReactionButton.module.css';
import { findOwnReaction, kindName, LmsReactionKindTable, type Reactions } from './tally';

/** Sets a reaction of this kind, or takes it back. */
export type React = (kind: number, isTakenBack: boolean) => void;

interface Props {
  reactions: Reactions;
  /** A tap takes back only what was given under the very same id, letter for letter. */
  isExact?: boolean;
  /** Its picker is open. */
  isOpen: boolean;
  onOpen(): void;
  onReact: React;
}

/** The user's own reaction. Pressed, it takes that back, or offers all kinds when there is none. */
export function ReactionButton({ reactions, isExact, isOpen, onOpen, onReact }: Props) {
  const language = useLanguage();
  const account = keyValue.get('IdAccount');
  const own = findOwnReaction(reactions, account);
  const taken = isExact ? reactions?.find(({ UserReaction }) => UserReaction?.AccountId === account) : own;
  const kind = LmsReactionKindTable().find(({ Id }) => Id === own?.IdReaction);
  return (
    <span className={styles.place}>
      <ScaleButton
        className={styles.button}
        aria-label={kind ? kindName(kind, language) : words.like[language]}
        aria-pressed={Boolean(own)}
        aria-expanded={isOpen}
        onPress={() => (taken ? onReact(taken.IdReaction, true) : onOpen())}
      >
        {kind ? <img src={kind.ImageUrl} alt="" /> : <ThumbsUp />}
      </ScaleButton>
      {isOpen && <EmotionPicker callback={({ Id }) => onReact(Id, Id === own?.IdReaction)} />}
    </span>
  );
}
