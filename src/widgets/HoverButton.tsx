import type { ComponentProps, CSSProperties } from 'react';
import styles from './HoverButton.module.css';

interface HoverButtonProps extends Omit<ComponentProps<'button'>, 'onClick' | 'height'> {
  onPress?(): void;
  /** Corner radius: a square button as high as this is round. */
  height?: number | string;
  width?: number | string;
  /** Colour of an icon inside, which draws in the text's colour. */
  tintColor?: string;
  tintColorActive?: string;
  backgroundColor?: string;
  backgroundColorActive?: string;
  /** Its room is kept when the button rests, so that nothing moves. */
  borderWidthActive?: number | string;
  borderColorActive?: string;
  /** A second line inside the border. */
  borderColorActiveTwo?: string;
  /** A picture to stand on. Such a button keeps its background, and shows the outline `sourceBound` behind it while pressed. */
  source?: string;
  sourceBound?: string;
  tintColorBoundImg?: string;
}

const px = (value: number | string | undefined) => (typeof value === 'number' ? `${value}px` : value);
const url = (address: string | undefined) => address && `url("${address}")`;

/** A button that shows a highlight while a finger is down on it, and never fades. */
export function HoverButton({
  onPress,
  height,
  width,
  tintColor,
  tintColorActive = tintColor,
  backgroundColor,
  source,
  backgroundColorActive = source && (backgroundColor ?? 'transparent'),
  borderWidthActive,
  borderColorActive,
  borderColorActiveTwo,
  sourceBound,
  tintColorBoundImg,
  className = '',
  style,
  ...button
}: HoverButtonProps) {
  const look = {
    '--radius': px(height),
    '--tint': tintColor,
    '--tint-active': tintColorActive,
    '--ground': backgroundColor,
    '--ground-active': backgroundColorActive,
    '--border': px(borderWidthActive),
    '--border-active': borderColorActive,
    '--border-inner': borderColorActiveTwo,
    '--source': url(source),
    '--bound': url(sourceBound),
    '--bound-tint': tintColorBoundImg,
    width: px(width),
    height: width === undefined ? undefined : px(height),
    ...style,
  } as CSSProperties;
  return <button type="button" {...button} className={`${styles.button} ${className}`} style={look} onClick={onPress} />;
}
