/*
 * Draws a theme's background image with a second image over it, and a generated cover when the
 * background is absent or fails to load. Failed addresses are kept in state and left out until the
 * network helper calls back, after which they are tried again. The upper image appears only over a
 * real background, never over the cover.
 */
import { useState } from 'react';
import { AppType, type ThemeRecord } from '@/core';
import { Cover } from '@/img';
import { network } from '@/platform';
import styles from './ThemePicture.module.css';

type Theme = Pick<ThemeRecord, 'Name' | 'Title' | 'ImageBg' | 'ImageUrl'>;

/** The landscape of a theme, and over it what the theme is about. Fills its box. */
export function ThemePicture({ theme }: { theme: Partial<Theme> }) {
  const { Name, Title, ImageBg, ImageUrl } = theme;
  // Holds addresses, not flags, so a theme with other images is not affected by earlier failures.
  const [missing, setMissing] = useState<string[]>([]);
  const has = (address: string | undefined): address is string => Boolean(address) && !missing.includes(address ?? '');
  // Returns the error handler for one address. Both state updates work from the latest list,
  // because the two images can fail close together and neither may overwrite the other's entry.
  const leaveOut = (address: string) => () => {
    setMissing((list) => [...list, address]);
    network.afterBreak(() => setMissing((list) => list.filter((other) => other !== address)));
  };
  return (
    <span className={styles.picture}>
      {has(ImageBg) ? (
        <img src={ImageBg} alt="" draggable={false} onError={leaveOut(ImageBg)} />
      ) : (
        <Cover title={Title || Name || ''} type={AppType.Lessons} />
      )}
      {has(ImageBg) && has(ImageUrl) && <img src={ImageUrl} alt="" draggable={false} onError={leaveOut(ImageUrl)} />}
    </span>
  );
}
