/*
 * Puts a drawing layer over an activity or slide, and a menu button that shows and hides its tool
 * bar. Layer and bar each hand themselves over through `childRef` and are kept in state, so the
 * layer reaches the bar with the render after mounting. What the bar asks of the viewer passes
 * through here, and the layer is hidden before a link dialog opens or the activity changes.
 */
import { Menu } from 'lucide-react';
import { useCallback, useState } from 'react';
import { useLanguage } from '@/core';
import { stage } from '@/platform';
import { HoverButton } from '@/widgets';
import styles from './ActivityTools.module.css';
import { PenTool } from './PenTool';
import { PenToolControl } from './PenToolControl';
import { PenToolButtons } from './tools';
import type { ActivityKey, PenToolControlProps, PenToolControlRef, PenToolRef } from './types';
import { words } from './words';

interface Props extends Pick<PenToolControlProps, 'refLink' | 'refMenuPage' | 'goBack' | 'home' | 'showDialogLink'> {
  childRef?(bar: PenToolControlRef): void;
  /**
   * A new key makes the mounted layer open another drawing.
   */
  drawingKey: ActivityKey;
  /**
   * Also moves the bar down: with a stage 640 long and a button of 30, `topMenuButton` is 37.
   */
  buttonSize: number;
  /** Buttons that the viewer has no use for. */
  without: readonly number[];
  isNext: boolean;
  isPrev: boolean;
  onMove(by: 1 | -1): void;
}

/** Of the menu button and the tools while they are open. */
const activeColor = '#006da8';

/** The drawing over an activity or a slide, and the tool bar that its menu button opens. */
export function ActivityTools({ childRef, drawingKey, buttonSize, without, isNext, isPrev, onMove, ...viewer }: Props) {
  const language = useLanguage();
  const [layer, setLayer] = useState<PenToolRef | null>(null);
  const [bar, setBar] = useState<PenToolControlRef | null>(null);
  const [isOpen, setOpen] = useState(false);

  // Stays the same function as long as `childRef` does.
  const keepBar = useCallback(
    (tools: PenToolControlRef) => {
      setBar(tools);
      childRef?.(tools);
    },
    [childRef],
  );

  const toggle = () => {
    if (isOpen) bar?.Hide();
    else bar?.Show();
    setOpen(!isOpen);
  };

  return (
    <>
      <PenTool childRef={setLayer} width={stage.long} height={stage.short} isMEVSlide dataMEV={drawingKey} />
      <PenToolControl
        {...viewer}
        childRef={keepBar}
        isMEVSlide
        dataMEV={drawingKey}
        stateSC={{ IsDoublePage: false }}
        ShowHideBtns={without.map((id) => ({ id, isOff: true }))}
        refPenContent={layer}
        topMenuButton={(7 * stage.long) / 640 + buttonSize}
        styleButton={{
          width: buttonSize,
          backgroundColor: '#35abeb',
          backgroundColorActive: activeColor,
          opacityNext: isNext ? 1 : 0.5,
          opacityPrev: isPrev ? 1 : 0.5,
        }}
        showDialogLink={() => {
          // Stands after the spread of `viewer`, so this wrapper replaces the viewer's own
          // handler.
          layer?.Hide();
          viewer.showDialogLink?.();
        }}
        onPresNextPrev={(id) => {
          // Hiding finishes the stroke under way. It has to come before the move, so that the
          // stroke is stored with the activity it was drawn on.
          layer?.Hide();
          onMove(id === PenToolButtons.idNext ? 1 : -1);
        }}
      />
      <HoverButton
        height={buttonSize}
        width={buttonSize}
        className={styles.menu}
        tintColor="#fff"
        backgroundColor={isOpen ? activeColor : 'rgb(5 83 129 / 55%)'}
        aria-label={words.tools[language]}
        aria-expanded={isOpen}
        onPress={toggle}
      >
        <Menu size={buttonSize * 0.55} strokeWidth={2.8} />
      </HoverButton>
    </>
  );
}
