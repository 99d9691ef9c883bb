/*
 * Draws the bar under an app's page: chat on one side, and one main button that reads an owned app
 * or adds one that is not owned yet.
 */
import { UIStrings, useLanguage } from '@/core';
import { ColorIcon } from '@/img';
import { ScaleButton } from '@/widgets';
import styles from './BottomBar.module.css';

interface Props {
  isOwned: boolean;
  onChat(): void;
  onRead(): void;
  onAdd(): void;
}

export function BottomBar({ isOwned, onChat, onRead, onAdd }: Props) {
  const language = useLanguage();
  // One key serves as the button's purpose and picks its label, so the two cannot differ.
  const text = isOwned ? 'Read_Now' : 'Add_to_app';
  return (
    <footer className={styles.bar}>
      <ScaleButton className={styles.chat} onPress={onChat}>
        <ColorIcon name="chat" />
        {UIStrings.Chat[language]}
      </ScaleButton>
      <ScaleButton purpose={text} className={isOwned ? styles.read : styles.add} onPress={isOwned ? onRead : onAdd}>
        {UIStrings[text][language]}
      </ScaleButton>
    </footer>
  );
}
