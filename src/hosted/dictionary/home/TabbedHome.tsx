import { type ComponentType, type CSSProperties, useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { KeyboardHelper } from '@/hosted/kit';
import { keyboard } from '@/platform';
import { ScreenBoundary } from '@/widgets';
import { useDictionary } from '../DictionaryProvider';
import type { Picture } from '../pictures';
import type { TabProps } from '../screens';
import styles from './TabbedHome.module.css';

export interface HomeTab {
  /** Its label is the text "menu_" with this name. */
  name: string;
  icon: Picture;
  component: ComponentType<TabProps>;
}

interface TabbedHomeProps {
  tabs: readonly HomeTab[];
  startsAt: number;
  /** The hump of the bar carries a disc, or only makes room for the icon. Below a plain one the screens go on. */
  hump?: 'disc' | 'plain';
}

/** With its hump. */
const barHeight = 96;

/** How long the hump moves over so many tabs. */
const moveTime = { disc: (steps: number) => 150 * steps, plain: () => 200 };

/** Screens behind a bar of tabs. Only the chosen one exists, so each begins anew when it is opened. */
export function TabbedHome({ tabs, startsAt, hump = 'disc' }: TabbedHomeProps) {
  const { DeviceUtils, I18n, PopupManager } = useDictionary();
  const t = I18n.useTexts();
  const [current, setCurrent] = useState(startsAt);
  /** Where the hump is, or is on its way to. */
  const [raised, setRaised] = useState({ tab: startsAt, duration: 0 });
  const [isLocked, setLocked] = useState(false);
  const [isVisible, setVisible] = useState(true);
  const keyboardHeight = useSyncExternalStore(keyboard.subscribe, keyboard.height);
  const arrival = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(arrival.current), []);

  const open = (tab: number) => {
    const duration = moveTime[hump](Math.abs(tab - current));
    KeyboardHelper.dismiss();
    PopupManager.showPopupTransparent();
    setRaised({ tab, duration });
    PopupManager.hideLoading();
    arrival.current = setTimeout(() => {
      setCurrent(tab);
      setVisible(true);
    }, duration);
  };

  const isMoving = raised.tab !== current;
  const { component: Screen, name } = tabs[current] as HomeTab;
  const style = {
    '--place': raised.tab,
    '--count': tabs.length,
    '--time': `${raised.duration}ms`,
    '--keyboard': `${keyboardHeight}px`,
  } as CSSProperties;
  const room = DeviceUtils.isIPad() ? 20 : DeviceUtils.detachDevice(20, 0, 0);
  const roomOverBar = DeviceUtils.normalize(barHeight) + room - (DeviceUtils.isDeviceAndroidRabbitEars() ? 20 : 0);
  return (
    <div className={styles.home} style={style} data-hump={hump} data-bar={isVisible || undefined}>
      <div key={name} className={styles.content}>
        <ScreenBoundary isPart>
          <Screen
            paddingBottomView={hump === 'plain' ? roomOverBar : room}
            onDisblePressMenu={setLocked}
            setVisibleMenu={setVisible}
          />
        </ScreenBoundary>
      </div>
      <nav className={styles.bar} inert={!isVisible}>
        <Hump hump={hump} />
        {tabs.map(({ name, icon: Icon }, tab) => (
          <button
            key={name}
            type="button"
            aria-current={tab === raised.tab ? 'page' : undefined}
            disabled={isLocked || isMoving || tab === current}
            onClick={() => open(tab)}
          >
            <Icon />
            <span>{t(`menu_${name}`)}</span>
          </button>
        ))}
      </nav>
    </div>
  );
}

/** The bar's upper edge, which rises below the chosen tab. It moves as one piece, which is long enough for every place. */
const Hump = ({ hump }: { hump: 'disc' | 'plain' }) => (
  <span className={styles.hump} aria-hidden="true">
    <svg className={styles.wave} viewBox="0 0 150 96">
      {hump === 'disc' ? (
        <>
          <path d="M-2000 31H24c18 0 17-25 51-25s33 25 51 25h2000v67H-2000z" fill="#fff" />
          <circle cx="75" cy="36" r="21" fill="currentcolor" />
        </>
      ) : (
        <path d="M-2000 31H30c15 0 18-15 45-15s30 15 45 15h2000v67H-2000z" fill="#fff" />
      )}
    </svg>
  </span>
);
