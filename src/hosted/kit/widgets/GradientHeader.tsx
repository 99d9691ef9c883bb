/*
 * Draws the top of a screen: a back button, a title with an optional line below it, and room for
 * something at the right. Sizes come from `sizeStyle` as style entries on the header, and the
 * background is added to them unless the header is transparent.
 */
import { ChevronLeft } from 'lucide-react';
import type { CSSProperties, ReactNode } from 'react';
import { sizeStyle } from '../sizeStyle';
import styles from './GradientHeader.module.css';
import { normalize } from './sizes';
import { TouchableScale } from './TouchableScale';

interface GradientHeaderProps {
  title?: string;
  subTitle?: string;
  /**
   * Goes to the box around both titles, not to the title alone.
   */
  titleStyle?: CSSProperties;
  onBack?(): void;
  /**
   * Shown unless this is false, even where `onBack` is missing.
   */
  isExistBackButton?: boolean;
  backIcon?: ReactNode;
  /**
   * Called as a function while the header is drawn, so a hook in it would count as one of the
   * header's own.
   */
  rightComponent?(): ReactNode;
  colorFrom?: string;
  colorTo?: string;
  /** Address of a picture that takes the place of the colours. */
  imageBackground?: string;
  /**
   * Leaves out `style` as well as the background.
   */
  isTransparent?: boolean;
  style?: CSSProperties;
}

export function GradientHeader({
  title,
  subTitle,
  titleStyle,
  onBack,
  isExistBackButton = true,
  backIcon,
  rightComponent,
  colorFrom = '#0EB1FF',
  colorTo = '#0E58FF',
  imageBackground,
  isTransparent = false,
  style,
}: GradientHeaderProps) {
  // The address stands between double quotes, so it must not contain one itself.
  const background = imageBackground
    ? `center / cover url("${imageBackground}")`
    : `linear-gradient(to right, ${colorFrom}, ${colorTo})`;
  return (
    <header
      className={styles.header}
      style={{
        ...sizeStyle(normalize, {
          above: [24, 42],
          below: [20, 24],
          back: [25, 32],
          icon: [26, 26],
          side: [45, 50],
          title: [20, 26],
          right: [16, 24],
        }),
        ...(isTransparent ? {} : { background, ...style }),
      }}
    >
      {isExistBackButton && (
        <TouchableScale className={styles.back} hitSlop={12} aria-label="Back" onPress={onBack}>
          {backIcon ?? <ChevronLeft strokeWidth={2.5} />}
        </TouchableScale>
      )}
      <div className={styles.titles} style={titleStyle}>
        <h1>{title}</h1>
        {subTitle && <p>{subTitle}</p>}
      </div>
      {rightComponent && <div className={styles.right}>{rightComponent()}</div>}
    </header>
  );
}
