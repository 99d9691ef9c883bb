import { ChevronLeft, Menu } from 'lucide-react';
import type { CSSProperties, ReactNode } from 'react';
import { useHost, useLanguage } from '@/app';
import { Button } from './Button';
import { onWhite } from './colors';
import { sizes } from './sizes';
import styles from './TabHeader.module.css';
import { words } from './words';

interface Props {
  /** Name of the series or supplement. */
  name: string;
  /** Space for the device's own bar above the header. */
  inset: number;
  onPressFilter(): void;
  /** Leads back from the page of one category; without it the filter is offered. */
  onBack?: (() => void) | null;
  right?: ReactNode;
}

export const headerHeight = (inset: number) => sizes.header + inset;

/** The band in the series' colour at the top of the store and of the library. */
export function TabHeader({ name, inset, onPressFilter, onBack, right }: Props) {
  const language = useLanguage();
  const { ColorBg } = useHost((state) => state.seriesColors);
  const look = { '--series': ColorBg, height: headerHeight(inset), paddingTop: inset } as CSSProperties;
  return (
    <header className={styles.header} style={look}>
      {onBack ? (
        <Button color={ColorBg} icon={<ChevronLeft />} label={words.back[language]} onPress={onBack} />
      ) : (
        <Button color={ColorBg} icon={<Menu />} label={words.chooseSeries[language]} onPress={onPressFilter} />
      )}
      <h1 className={styles.name} style={{ color: onWhite(ColorBg) }}>
        <span>{name}</span>
      </h1>
      {right ?? <span className={styles.space} />}
    </header>
  );
}
