/*
 * Cuts lucide's cross, which with its stroke spans 5 to 19, to those 14 units, so that no empty
 * margin counts towards its size.
 */
import { X } from 'lucide-react';
import type { CSSProperties } from 'react';
import { flexibleDistance, normalize } from '../widgets/sizes';

interface CloseIconProps {
  height?: number;
  width?: number;
  style?: CSSProperties;
}

/** The mark that closes a panel. */
export const CloseIcon = ({ height = flexibleDistance(12), width = normalize(17), style }: CloseIconProps) => (
  <X height={height} width={width} viewBox="5 5 14 14" strokeWidth={2} style={style} />
);
