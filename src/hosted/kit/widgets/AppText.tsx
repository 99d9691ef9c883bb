/*
 * Draws a span whose style, a single object or a list with gaps, goes through `getStyleView`; the
 * remaining props reach it unchanged.
 */
import type { ComponentProps, CSSProperties, Ref } from 'react';
import { getStyleView } from './getStyleView';

interface AppTextProps extends Omit<ComponentProps<'span'>, 'style'> {
  style?: CSSProperties | readonly (CSSProperties | undefined)[];
  getRef?: Ref<HTMLSpanElement>;
}

/** A text whose font follows from its weight. */
export const AppText = ({ style, getRef, ...text }: AppTextProps) => <span {...text} ref={getRef} style={getStyleView(style)} />;
