import { type CSSProperties, type ReactNode, useRef, useState } from 'react';
import { ImageAssets, useDictionary } from '@/hosted/dictionary';
import type { DeviceUtils } from '@/hosted/kit';
import { smooth } from '@/platform';
import styles from './PageFrame.module.css';

interface Tab {
  key: string;
  name: string;
}

export interface PageFrameProps {
  /** In large letters above the rest. It fades while the page scrolls, and the page takes its room. */
  header?: string;
  /** What the page is called, beside the arrow that leads back. */
  discoName: string;
  tabData?: readonly [Tab, Tab];
  onChangeTab?(key: string): void;
  /** Only what is below the head scrolls. */
  isStill?: boolean;
  children: ReactNode;
}

const tabHeight = 60;

/** Where the large title of a page begins: below the notch, if there is one. */
export const titlePlace = ({ detachDevice }: Pick<DeviceUtils, 'detachDevice'>): number => detachDevice(58, 48, 48);

/** A page that lies over the tabs: its head, and a white panel. */
export function PageFrame({ header, discoName, tabData, onChangeTab, isStill = false, children }: PageFrameProps) {
  const { DeviceUtils, I18n, OrvoRootNavigation, use } = useDictionary();
  const isLarge = use(({ instruction }) => instruction.isTextSizeAppLarge);
  const [selected, setSelected] = useState(tabData?.[0].key);
  const frame = useRef<HTMLDivElement>(null);
  const panel = useRef<HTMLDivElement>(null);

  const { detachDevice, normalize } = DeviceUtils;
  const expanded = isLarge ? detachDevice(206, 206, 198) : detachDevice(210, 193, 193, 210);
  const collapsed = isLarge ? 150 : detachDevice(140, 130, 130);
  /** How far the page pushes its head up. Without a header there is nothing to push away. */
  const way = normalize(header ? expanded - collapsed : 0);
  const top = normalize(collapsed + 8 - (tabData ? 0 : tabHeight));

  const select = (key: string) => {
    if (key === selected) return;
    setSelected(key);
    onChangeTab?.(key);
    panel.current?.scrollTo({ top: 0, behavior: smooth() });
  };
  return (
    <div
      ref={frame}
      className={styles.frame}
      data-still={isStill || undefined}
      style={{ '--top': `${top}px`, '--way': `${way}px` } as CSSProperties}
    >
      {header && (
        <p className={styles.header} style={{ top: normalize(titlePlace(DeviceUtils)) }}>
          {header}
        </p>
      )}
      <header className={styles.head}>
        <div className={styles.name}>
          <button type="button" aria-label={I18n.inLanguage('Back', 'Quay lại')} onClick={() => OrvoRootNavigation.pop()}>
            <ImageAssets.ic_back strokeWidth={2.4} />
          </button>
          <h1>{discoName}</h1>
        </div>
        {tabData && (
          <div className={styles.tabs} role="tablist">
            {tabData.map(({ key, name }) => (
              <button key={key} type="button" role="tab" aria-selected={key === selected} onClick={() => select(key)}>
                {name}
              </button>
            ))}
          </div>
        )}
      </header>
      <div
        ref={panel}
        className={styles.room}
        onScroll={({ target, currentTarget }) => {
          if (isStill || target !== currentTarget || way === 0) return;
          frame.current?.style.setProperty('--scrolled', String(Math.min(1, currentTarget.scrollTop / way)));
        }}
      >
        <main className={styles.panel}>{children}</main>
      </div>
    </div>
  );
}
