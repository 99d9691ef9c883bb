import type { ComponentProps, ReactNode } from 'react';
import { PlaceholderImage } from '@/hosted/kit';
import { Parts, ScaleButton } from '@/widgets';
import styles from './TopicCard.module.css';

interface TopicCardProps {
  image?: string;
  title?: string;
  text?: string;
  /** The text translates the title. */
  isTranslation?: boolean;
  isDimmed?: boolean;
  /** How the picture fills its place. */
  resizeMode?: ComponentProps<typeof PlaceholderImage>['resizeMode'];
  onPress(): void;
}

/** A picture with a name and what it is about: topics of films, topics of words, and words. */
export const TopicCard = ({ image, title, text, isTranslation, isDimmed, resizeMode, onPress }: TopicCardProps) => (
  <ScaleButton className={styles.card} data-dimmed={isDimmed || undefined} onPress={onPress}>
    <PlaceholderImage source={image} imageStyle={pictureStyle} resizeMode={resizeMode} />
    <span className={styles.words}>
      <b>{title}</b>
      {text && <span lang={isTranslation ? 'vi' : undefined}>{text}</span>}
    </span>
  </ScaleButton>
);

const pictureStyle = { flex: 'none', width: '42%', height: '100%' };

/** One column on phones, two on tablets. */
export const CardList = ({ children }: { children: ReactNode }) => (
  <div className={styles.list}>
    <Parts>{children}</Parts>
  </div>
);
