import { Children, type ComponentProps, type ReactNode } from 'react';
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

/** What a whole picture leaves of its place belongs to the card. */
const pictureStyle = { flex: 'none', width: '42%', height: '100%', background: 'none' };

/** One column on phones, two on tablets. */
export const CardList = ({ children }: { children: ReactNode }) => (
  <div className={styles.list}>
    <PartsOrNone>{children}</PartsOrNone>
  </div>
);

/** A page with an empty list would look broken. */
export const PartsOrNone = ({ children }: { children: ReactNode }) =>
  Children.count(children) > 0 ? <Parts>{children}</Parts> : <p className={styles.none}>There is nothing here yet.</p>;
