/*
 * Lays a drawing layer over the page and adds a menu button that shows or hides its tool bar. The
 * layer and the bar hand over their handles once they exist; the bar receives the layer's handle,
 * and this component calls both directly. Going back, going home and moving between pages are left
 * to the caller.
 */
import { Menu } from 'lucide-react';
import { useState } from 'react';
import { useLanguage } from '@/core';
import { stage } from '@/platform';
import {
  type ActivityKey,
  PenTool,
  PenToolButtons,
  PenToolControl,
  type PenToolControlRef,
  type PenToolRef,
} from '@/viewers/pentool';
import { HoverButton } from '@/widgets';
import styles from './ContentSc.module.css';
import { buttonSize } from './PauseMenu';
import { words } from './words';

interface Props {
  /**
   * Goes to both the layer and the bar, which must agree on whose drawing is being handled.
   */
  drawingKey: ActivityKey;
  /**
   * This and `isPrev` only set the opacity of the arrows, 1 or 0.5; a press on a dimmed arrow that
   * arrives here is still passed to `onMove`.
   */
  isNext: boolean;
  isPrev: boolean;
  onBack(): void;
  onHome(): void;
  onMove(by: 1 | -1): void;
}

const { idThumbnail, idPageStyle, idContent, idLinking, idContentRight, idRepeat, idNext } = PenToolButtons;
/**
 * Switches these six tools off in the bar; `idNext` stays out of the list because paging still
 * uses it.
 */
const withoutBook = [idThumbnail, idPageStyle, idContent, idLinking, idContentRight, idRepeat].map((id) => ({ id, isOff: true }));

/** Of the menu button and the tools while they are open. */
const activeColor = '#006da8';

/** The drawing over the pages of a content app, and the tool bar that its menu button opens. */
export function LessonTools({ drawingKey, isNext, isPrev, onBack, onHome, onMove }: Props) {
  const language = useLanguage();
  // Held as state, not as a ref, so that the arrival of the handle draws again and the bar gets
  // the layer instead of null.
  const [layer, setLayer] = useState<PenToolRef | null>(null);
  const [bar, setBar] = useState<PenToolControlRef | null>(null);
  const [isOpen, setOpen] = useState(false);

  // The bar is shown and hidden by calls, while `isOpen` drives the button's colour and
  // `aria-expanded`, so both have to change together.
  const toggle = () => {
    if (isOpen) bar?.Hide();
    else bar?.Show();
    setOpen(!isOpen);
  };

  return (
    <>
      <PenTool childRef={setLayer} width={stage.long} height={stage.short} isMEVSlide dataMEV={drawingKey} />
      <PenToolControl
        childRef={setBar}
        isMEVSlide
        dataMEV={drawingKey}
        stateSC={{ IsDoublePage: false }}
        ShowHideBtns={withoutBook}
        refPenContent={layer}
        topMenuButton={(7 * stage.long) / 640 + buttonSize}
        styleButton={{
          width: buttonSize,
          backgroundColor: '#35abeb',
          backgroundColorActive: activeColor,
          opacityNext: isNext ? 1 : 0.5,
          opacityPrev: isPrev ? 1 : 0.5,
        }}
        goBack={onBack}
        home={onHome}
        onPresNextPrev={(id) => {
          // The layer is hidden before the move, since moving can bring in another `drawingKey`.
          layer?.Hide();
          // Any id other than `idNext` counts as a step back.
          onMove(id === idNext ? 1 : -1);
        }}
      />
      <HoverButton
        height={buttonSize}
        width={buttonSize}
        className={styles.menu}
        tintColor="#fff"
        backgroundColor={isOpen ? activeColor : 'rgb(5 83 129 / 55%)'}
        aria-label={words.menu[language]}
        aria-expanded={isOpen}
        onPress={toggle}
      >
        <Menu size={buttonSize * 0.55} strokeWidth={2.8} />
      </HoverButton>
    </>
  );
}
