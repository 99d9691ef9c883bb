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
  return (
    <footer className={styles.bar}>
      <ScaleButton className={styles.chat} onPress={onChat}>
        <ColorIcon name="chat" />
        {UIStrings.Chat[language]}
      </ScaleButton>
      <ScaleButton key={String(isOwned)} className={isOwned ? styles.read : styles.add} onPress={isOwned ? onRead : onAdd}>
        {UIStrings[isOwned ? 'Read_Now' : 'Add_to_app'][language]}
      </ScaleButton>
    </footer>
  );
}
