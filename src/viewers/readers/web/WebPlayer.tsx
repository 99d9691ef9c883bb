/*
 * Shows the page at `address` in a WebView under a pen layer, with a menu button that opens the
 * strip of tools. The strip and the pen have separate states, so closing the strip leaves a
 * drawing going. The pen is steered through its ref: `draw` turns `isDrawing` on, but only the
 * layer's `onClose` turns it off. Both tools go through one time lock, which keeps a hasty second
 * press from acting.
 */
import { ArrowLeft, Menu, Pencil, X } from 'lucide-react';
import { type CSSProperties, type ReactNode, type Ref, useRef, useState } from 'react';
import { UIStrings, useLanguage } from '@/core';
import { stage, WebView, type WebViewRef } from '@/platform';
import { bookBox, menuButtonSize } from '@/viewers/pagebook';
import { PenTool, type PenToolProps, type PenToolRef } from '@/viewers/pentool';
import { PageIsComing } from '@/widgets';
import styles from './WebPlayer.module.css';
import { words } from './words';

interface Props {
  address: string;
  name: string | undefined;
  /** What the drawing over the page belongs to. */
  drawing: Pick<PenToolProps, 'IdBook' | 'dataPage' | 'isMEVSlide' | 'dataMEV'>;
  onBack(): void;
  ref?: Ref<WebViewRef>;
}

/**
 * In milliseconds, like the time stamps of the events it is compared with.
 */
const pressPause = 1000;

/**
 * `stage` is read at each call, so every render takes the present size. `--menu` has a floor: a
 * button size of 30 gives 44px, one of 60 stays 60px.
 */
const sizes = ({ short } = stage) =>
  ({
    '--menu': `${Math.max(44, menuButtonSize())}px`,
    '--column': `${(50 * short) / 360 + (0.1 * bookBox().bookW * 75) / 248}px`,
  }) as CSSProperties;

/** A page of a content server on the whole screen, with a pen over it and two tools that slide in from the right. */
export function WebPlayer({ address, name, drawing, onBack, ref }: Props) {
  const language = useLanguage();
  const pen = useRef<PenToolRef>(null);
  const [isOpen, setOpen] = useState(false);
  const [isDrawing, setDrawing] = useState(false);
  // A ref, as a new time needs no render. With 0 in place of minus infinity, a press in the first
  // second of the document's life would be dropped, since time stamps count from its start.
  const lastPress = useRef(Number.NEGATIVE_INFINITY);

  const draw = () => {
    // `isDrawing` stays true here until the layer reports `onClose`, so the button shows what the
    // layer really does.
    if (isDrawing) return pen.current?.Hide();
    pen.current?.Show();
    setDrawing(true);
  };
  const tool = (label: string, icon: ReactNode, isActive: boolean, act: () => void) => {
    // The lock belongs to the player and not to one button: after a press on the pencil at 5000,
    // Back is deaf until 6000. A dropped press at 5400 doesn't prolong that, because only accepted
    // ones are remembered.
    const press = (time: number) => {
      if (time - lastPress.current < pressPause) return;
      lastPress.current = time;
      act();
    };
    return (
      <button
        type="button"
        aria-label={label}
        aria-pressed={isActive}
        onPointerDown={({ timeStamp }) => press(timeStamp)}
        // A click without a finger comes from the keyboard.
        onClick={({ detail, timeStamp }) => detail === 0 && press(timeStamp)}
      >
        {icon}
      </button>
    );
  };
  return (
    <main className={styles.player} style={sizes()}>
      <WebView ref={ref} title={name} className={styles.page} source={{ uri: address }} waiting={<PageIsComing />} />
      <div className={styles.pen}>
        <PenTool
          {...drawing}
          childRef={(layer) => {
            pen.current = layer;
          }}
          width={stage.long}
          height={stage.short}
          hasPanel
          onClose={() => setDrawing(false)}
        />
      </div>
      <button
        type="button"
        className={styles.menu}
        aria-label={words.tools[language]}
        aria-expanded={isOpen}
        onClick={() => setOpen(!isOpen)}
      >
        {isOpen ? <X /> : <Menu />}
      </button>
      <div className={styles.tools} data-open={isOpen} inert={!isOpen}>
        {tool(UIStrings.Back[language], <ArrowLeft />, false, onBack)}
        {tool(words.drawing[language], <Pencil />, isDrawing, draw)}
      </div>
    </main>
  );
}
