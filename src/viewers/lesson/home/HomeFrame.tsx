import { BookOpen, ChartColumn, ChevronLeft, ChevronRight } from 'lucide-react';
import { type CSSProperties, Fragment, type ReactNode } from 'react';
import { UIStrings, useLanguage } from '@/core';
import { device } from '@/platform';
import { ScaleButton } from '@/widgets';
import { GameScImages, picture } from './GameScImages';
import styles from './HomeFrame.module.css';
import type { Layout } from './views';

type Tab = 'themes' | 'reportThemes';

const tabs = [
  { tab: 'themes', icon: BookOpen, name: UIStrings.Study },
  { tab: 'reportThemes', icon: ChartColumn, name: UIStrings.Report },
] as const;

const backgrounds: Record<Layout, string> = {
  lessons: GameScImages.twinklebg,
  content: GameScImages.paintDropsBg,
  videos: GameScImages.pelorinbg,
};

interface Props {
  layout: Layout;
  /** Colour of the series. */
  color: string;
  /** Where the user is: series, app and theme, as far as they are known. */
  titles: (string | false | null | undefined)[];
  tab: Tab;
  /** Without it there are no tabs to choose. */
  onTab?(tab: Tab): void;
  hasReport: boolean;
  onBack(): void;
  children: ReactNode;
}

/** What surrounds the tabs of the home: its background, the way back, the titles, and the buttons of the tabs. */
export function HomeFrame({ layout, color, titles, tab: chosen, onTab, hasReport, onBack, children }: Props) {
  const language = useLanguage();
  const style = { '--series': color, ...picture(backgrounds[layout]) } as CSSProperties;
  return (
    <main className={styles.home} data-layout={layout} data-tablet={device.isTablet} data-notch={device.hasNotch} style={style}>
      <div className={styles.side}>
        <ScaleButton className={styles.back} aria-label={UIStrings.Back[language]} onPress={onBack}>
          <ChevronLeft strokeWidth={3.5} />
        </ScaleButton>
        {onTab && (
          <nav className={styles.tabs}>
            {tabs.slice(0, hasReport ? 2 : 1).map(({ tab, icon: Icon, name }) => (
              <ScaleButton
                key={tab}
                className={styles.tab}
                aria-label={name[language]}
                aria-pressed={tab === chosen}
                onPress={() => onTab(tab)}
              >
                <Icon strokeWidth={2.6} />
              </ScaleButton>
            ))}
          </nav>
        )}
      </div>
      <header className={styles.header}>
        {titles
          .filter((title) => typeof title === 'string' && title !== '')
          .map((title, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a title is known by its place
            <Fragment key={index}>
              {index > 0 && <ChevronRight className={styles.chevron} strokeWidth={3.5} aria-hidden="true" />}
              <span className={styles.title}>{title}</span>
            </Fragment>
          ))}
      </header>
      {children}
    </main>
  );
}
