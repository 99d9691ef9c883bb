import type { CSSProperties } from 'react';
import { Fonts } from '../fonts';

const isName = (weight: CSSProperties['fontWeight']): weight is string =>
  typeof weight === 'string' && Number.isNaN(Number(weight));

/** One style out of several, the later ones on top, whose font family follows from the weight: each weight is a family of its own. */
export function getStyleView(style: CSSProperties | readonly (CSSProperties | undefined)[] = {}): CSSProperties {
  const { fontFamily = '', fontWeight, ...rest }: CSSProperties = Object.assign({}, ...[style].flat());
  const family = fontFamily.includes('Montserrat') ? '' : fontFamily;
  if (isName(fontWeight) || (family && fontWeight !== undefined)) {
    const weight = String(fontWeight);
    return { ...rest, fontFamily: `${family || 'Montserrat'}-${weight.charAt(0).toUpperCase()}${weight.slice(1)}` };
  }
  return { ...rest, ...(fontWeight === undefined ? {} : { fontWeight }), fontFamily: fontFamily || Fonts.Medium };
}
