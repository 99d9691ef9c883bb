import { ChevronLeft, Menu } from 'lucide-react';
import type { ReactNode } from 'react';
import { UIStrings, useHost, useLanguage } from '@/core';
import { useBackHandler, useSettling } from '@/platform';
import { Button, TitleBand } from '@/widgets';
import { sizes } from './sizes';
import { words } from './words';

interface Props {
  /** Name of the series or supplement. */
  name: string;
  /** Space for the device's own bar above the header. */
  inset: number;
  /** Something lies over it. */
  isCovered?: boolean;
  onPressFilter(): void;
  /** Leads back from the page of one category; without it the filter is offered. */
  onBack?: (() => void) | null;
  right?: ReactNode;
  ground?: ReactNode;
}

export const headerHeight = (inset: number) => sizes.header + inset;

/** The header of the store and of the library. */
export function TabHeader({ name, inset, isCovered, onPressFilter, onBack, ...band }: Props) {
  const language = useLanguage();
  const { ColorBg } = useHost((state) => state.seriesColors);
  // The page of a category comes and goes below it.
  useSettling(Boolean(onBack));
  useBackHandler(
    () => {
      onBack?.();
      return true;
    },
    { isOn: Boolean(onBack) },
  );
  const left = onBack ? (
    <Button color={ColorBg} icon={<ChevronLeft />} label={UIStrings.Back[language]} onPress={onBack} />
  ) : (
    <Button color={ColorBg} icon={<Menu />} label={words.chooseSeries[language]} onPress={onPressFilter} />
  );
  return (
    <div inert={isCovered}>
      <TitleBand {...band} title={name} color={ColorBg} height={headerHeight(inset)} inset={inset} left={left} />
    </div>
  );
}
