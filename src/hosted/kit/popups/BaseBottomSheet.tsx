/*
 * Draws a sheet around a given content component and keeps what may change while it is open:
 * height, cancelability and smoothness. The content changes these through `updateData`, and an
 * event can set the height from elsewhere. Closing by the content, by Back or by a tap beside goes
 * through `close`, unless the content has set its own handler for the tap. `close` starts the way
 * out, and `popup.end` follows once the Popup is gone.
 */
import { type ComponentType, type CSSProperties, useCallback, useEffect, useRef, useState } from 'react';
import { Popup } from '@/platform';
import styles from './BaseBottomSheet.module.css';
import { usePopup } from './shown';
import type { SheetContentProps, SheetProps } from './types';

interface BaseBottomSheetProps extends SheetProps {
  Component: ComponentType<SheetContentProps>;
}

/** Frame of every sheet. The content is given the sheet's properties, and ways to close and to change it. */
export function BaseBottomSheet({ Component, ...sheet }: BaseBottomSheetProps) {
  const { foundation, ...popup } = usePopup({ close, requestCancel });
  const { manners, events } = foundation;
  const { normalize } = foundation.DeviceUtils;
  // The properties count only for the first drawing. A height of 0 passes `??` and ends as `auto`
  // below; a missing one becomes `normalize(300)`.
  const [{ heightContainer, cancelable, isSmooth }, change] = useState({
    heightContainer: sheet.heightContainer ?? normalize(300),
    cancelable: sheet.cancelable ?? true,
    isSmooth: false,
  });
  const [isLeaving, setLeaving] = useState(false);
  // A ref, since a second `close` before the next drawing would still find `isLeaving` false.
  const isClosing = useRef(false);
  const pressBeside = useRef<(() => void) | null>(null);
  // The handler itself sits in a ref, which causes no drawing; this state does, so that `closable`
  // follows. Even a sheet that can't be cancelled then takes taps beside it.
  const [hasOwnWay, setOwnWay] = useState(false);

  // A repeated call still hands over its callback, but `sheet.close` and the event go out once.
  function close(after?: () => void): void {
    popup.whenGone(after);
    if (isClosing.current) return;
    isClosing.current = true;
    setLeaving(true);
    sheet.close?.();
    if (manners.sheet === 'plain') events.emitEvent('ON_CLOSE_BOTTOM_SHEET', '');
  }

  function requestCancel(): void {
    if (cancelable) close();
  }

  useEffect(
    () =>
      events.addListener('CHANGE_HEIGHT_BOTTOM_SHEET', ({ height, animated = false }) => {
        // A height of 0 is ignored here, so this event can't switch the sheet to `auto`.
        if (!height) return;
        change((last) => ({ ...last, heightContainer: height, isSmooth: animated && manners.sheet === 'plain' }));
      }),
    [events, manners],
  );

  const handlePressClose = useCallback((handler: (() => void) | null) => {
    pressBeside.current = handler;
    setOwnWay(handler !== null);
  }, []);

  // Bare content gets neither handle nor padding. With a background colour it still gets the panel
  // and its height.
  const isBare = Boolean(sheet.isTransparent || sheet.overlay);
  const hasPanel = !isBare || Boolean(sheet.backgroundColor);
  // `close` comes after the spread and so replaces the sheet's own, which would only notify and
  // leave the sheet standing.
  const content = (
    <Component
      {...sheet}
      {...{ close, handlePressClose }}
      updateData={(...[key, value]) => change((last) => ({ ...last, [key]: value }))}
    />
  );
  return (
    <Popup
      kind="sheet"
      back="passes"
      id={`POPUP-${sheet.refId}`}
      aria-label={sheet.title}
      isShown={!isLeaving}
      onGone={() => popup.end()}
      closable={cancelable || hasOwnWay ? 'beside' : undefined}
      onClose={() => (pressBeside.current ?? requestCancel)()}
      ground={`${styles.ground} ${sheet.needAdjustKeyboardView === false ? styles.behindKeyboard : ''}`}
      className={`${styles.sheet} ${hasPanel ? styles.panel : ''}`}
      style={
        hasPanel
          ? ({
              '--height': heightContainer ? `${heightContainer}px` : 'auto',
              '--smooth': isSmooth ? '0.5s' : '0s',
              background: sheet.backgroundColor,
            } as CSSProperties)
          : undefined
      }
    >
      {isBare ? (
        content
      ) : (
        <>
          {manners.sheet === 'handle' && <span className={styles.handle} style={{ marginBottom: Math.max(0, normalize(30)) }} />}
          <div
            className={styles.body}
            style={{ paddingTop: manners.sheet === 'plain' ? normalize(30) : undefined, ...sheet.customContainerStyle }}
          >
            {content}
          </div>
        </>
      )}
    </Popup>
  );
}
