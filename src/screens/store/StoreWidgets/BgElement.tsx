import type { CSSProperties } from 'react';
import type { Picture } from '@/img/AppStore';

interface Props {
  source: Picture;
  resizeMode?: 'contain' | 'cover' | 'fill';
  className?: string;
  style?: CSSProperties;
}

/** A picture that only decorates. Its class or style says where it lies and how wide or high it is. */
export const BgElement = ({ source: { src, width, height }, resizeMode = 'contain', className, style }: Props) => (
  <img src={src} alt="" className={className} style={{ aspectRatio: width / height, objectFit: resizeMode, ...style }} />
);
