import { ChevronLeft, Share2 } from 'lucide-react';
import { useLanguage } from '@/app';
import { Button, onWhite } from '@/screens/store';
import styles from './Header.module.css';
import { words } from './words';

interface Props {
  title: string;
  color: string;
  /** Space for the device's own bar above the header. */
  inset: number;
  onBack(): void;
  onShare(): void;
}

export function Header({ title, color, inset, onBack, onShare }: Props) {
  const language = useLanguage();
  return (
    <header className={styles.header} style={{ paddingTop: inset }}>
      <Button color={color} icon={<ChevronLeft />} label={words.back[language]} onPress={onBack} />
      <h1 className={styles.title} style={{ color: onWhite(color) }}>
        <span>{title}</span>
      </h1>
      <Button color={color} icon={<Share2 />} label={words.share[language]} onPress={onShare} />
    </header>
  );
}
