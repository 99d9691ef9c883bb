/*
 * Fills a list's place with a mascot, a title, some lines of text and, if the caller gives one, a
 * button that leads on.
 */
import { Mascot, type MascotPose } from '@/img';
import { GradientButton } from '../widgets/GradientButton';
import styles from './EmptyView.module.css';

interface EmptyViewProps {
  picture: MascotPose;
  title: string;
  /**
   * Each line is its own React key, so no two may be the same.
   */
  lines: string[];
  /** A way on. */
  button?: { text: string; onPress(): void };
}

/** In place of words that aren't there. */
export const EmptyView = ({ picture, title, lines, button }: EmptyViewProps) => (
  <div className={styles.view}>
    <Mascot pose={picture} />
    <h2>{title}</h2>
    {lines.map((line) => (
      <p key={line}>{line}</p>
    ))}
    {button && (
      <GradientButton colors={['#EFEEFA', '#D5D4FC']} color="#4E4CD4" onPress={button.onPress}>
        {button.text}
      </GradientButton>
    )}
  </div>
);
