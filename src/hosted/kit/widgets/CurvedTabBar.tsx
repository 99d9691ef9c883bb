/*
 * Draws a row of tabs and, below it, the panels of those visited so far. A press puts the keyboard
 * away, notes the visit and makes the tab current. Visited panels stay mounted, so they keep their
 * state, while `inert` shuts those in the back off from focus and presses. Titles serve as keys
 * and have to differ within one bar.
 */
import { type ComponentType, type CSSProperties, createElement, isValidElement, type ReactNode, useState } from 'react';
import { ScreenBoundary } from '@/widgets';
import { KeyboardHelper } from '../KeyboardHelper';
import { sizeStyle } from '../sizeStyle';
import styles from './CurvedTabBar.module.css';
import { HitSlopPressable } from './HitSlopPressable';
import { normalize } from './sizes';

interface Tab {
  title: string;
  container: ReactNode | ComponentType;
  /**
   * Can't be pressed, and its panel isn't drawn: a tab that becomes disabled later loses the state
   * of its content.
   */
  disabled?: boolean;
}

interface CurvedTabBarProps {
  tabs: readonly Tab[];
  tabStyle?: CSSProperties;
  tabContainerStyle?: CSSProperties;
}

/**
 * An element is taken as it is; anything else is treated as a component and made without props, so
 * plain text would be taken for a tag name.
 */
const make = ({ container }: Tab): ReactNode =>
  isValidElement(container) ? container : createElement(container as ComponentType);

/** A tab's content is made at its first visit, and stays as it was left. */
export function CurvedTabBar({ tabs, tabStyle, tabContainerStyle }: CurvedTabBarProps) {
  // Made once for all tabs, which mounts nothing yet. Contents are found by place: the tabs must
  // keep their order and number, and a container passed later has no effect.
  const [contents] = useState(() => tabs.map(make));
  const [current, setCurrent] = useState(0);
  // Places, not titles. The first tab counts as visited from the start; opening 2 and then 0 gives
  // [0, 2] both times.
  const [visited, setVisited] = useState<readonly number[]>([0]);

  const open = (place: number) => {
    KeyboardHelper.dismiss();
    setVisited((before) => (before.includes(place) ? before : [...before, place]));
    setCurrent(place);
  };

  return (
    <div className={styles.box} style={{ ...sizeStyle(normalize, { bar: 41, title: [18, 26] }), ...tabStyle }}>
      <div className={styles.bar} role="tablist">
        {tabs.map(({ title, disabled = false }, place) => (
          <HitSlopPressable
            key={title}
            role="tab"
            aria-selected={place === current}
            disabled={disabled}
            className={styles.tab}
            onPress={() => open(place)}
          >
            {({ pressed }) => (
              <>
                {place > 0 && <Edge />}
                <span className={styles.middle} />
                {place < tabs.length - 1 && <Edge isRight />}
                <span className={styles.title} data-pressed={pressed || undefined}>
                  {title}
                </span>
              </>
            )}
          </HitSlopPressable>
        ))}
      </div>
      <div className={styles.area} style={tabContainerStyle}>
        {tabs.map(
          ({ title, disabled }, place) =>
            !disabled &&
            visited.includes(place) && (
              <div key={title} role="tabpanel" className={styles.content} inert={place !== current}>
                <ScreenBoundary isPart>{contents[place]}</ScreenBoundary>
              </div>
            ),
        )}
      </div>
    </div>
  );
}

/** Neighbouring tabs overlap in curves. */
const Edge = ({ isRight = false }: { isRight?: boolean }) => (
  <svg
    viewBox="0 0 165 114"
    preserveAspectRatio="none"
    className={styles.edge}
    data-right={isRight || undefined}
    aria-hidden="true"
  >
    <path d="M0 114C70 114 60 0 130 0h35v114z" fill="currentcolor" />
  </svg>
);
