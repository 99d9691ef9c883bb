import type { ComponentProps } from 'react';
import { device } from '@/platform';
import styles from './widgets.module.css';

/** Phones with a notch have a bar of their own at the lower edge. */
const inset = device.system === 'ios' && device.hasNotch ? 25 : 0;

export function SafeBottomView({ style, className = '', ...view }: ComponentProps<'div'>) {
  const own = style?.paddingBottom ?? 0;
  const paddingBottom = typeof own === 'number' ? own + inset : `calc(${own} + ${inset}px)`;
  return <div {...view} className={`${styles.safe} ${className}`} style={{ ...style, paddingBottom }} />;
}
