/*
 * Wraps a title in a `ScaleButton` and passes its colours to the stylesheet as custom properties.
 */
import type { CSSProperties } from 'react';
import { ScaleButton } from '@/widgets';
import styles from './PopupGradientButton.module.css';

interface PopupGradientButtonProps {
  title?: string;
  containerStyle?: CSSProperties;
  titleStyle?: CSSProperties;
  /**
   * The three colours are no CSS properties: they are taken out, and the rest styles the inner
   * span.
   */
  contentStyle?: CSSProperties & { colorStart?: string; colorEnd?: string; shadowColor?: string };
  disabled?: boolean;
  onTapped?(): void;
}

/** The large pill of the game popups. */
export function PopupGradientButton({
  title = '',
  containerStyle,
  titleStyle,
  contentStyle: { colorStart, colorEnd, shadowColor, ...contentStyle } = {},
  disabled = false,
  onTapped,
}: PopupGradientButtonProps) {
  // A colour left out sets no property. `containerStyle` is spread later and so wins over these.
  const colors = { '--start': colorStart, '--end': colorEnd, '--shadow-color': shadowColor } as CSSProperties;
  return (
    <ScaleButton
      className={styles.button}
      style={{ ...colors, ...containerStyle }}
      disabled={disabled}
      onPress={() => onTapped?.()}
    >
      <span className={styles.content} style={contentStyle}>
        <span style={titleStyle}>{title}</span>
      </span>
    </ScaleButton>
  );
}
