/*
 * Draws the movable card with tools, undo, redo, size, colour and opacity for one `PenTool`. The
 * card reads the layer's state while rendering and changes it through the layer's methods; the
 * layer's new state then renders the card again. Its own state is just the open popup and its
 * place. Opening a popup puts a shape tool down, and closing it takes the tool up again.
 */
import { useRef, useState } from 'react';
import { useLanguage } from '@/core';
import { stage } from '@/platform';
import { Movable, Slider, TintedPicture } from '@/widgets';
import styles from './FloatingPanel.module.css';
import { type ButtonPictureName, ToolBtnImages } from './images';
import type { PenTool } from './PenTool';
import { drawingTools, type SubTool, shapeTools, sizePenValues, supportedColor } from './tools';
import { words } from './words';

interface FloatingPanelProps {
  /**
   * The instance stays the same when its state changes, so the card depends on being rendered
   * along with the layer. Memoizing it by props would freeze what it shows.
   */
  layer: PenTool;
  /** The layer's size. */
  width: number;
  height: number;
  x?: number;
  y?: number;
}

type Popup = 'size' | 'color' | null;

/** The tool card of a layer without a tool bar. It shows the layer's own state, and can be dragged about within the layer. */
export function FloatingPanel({ layer, width, height, x, y }: FloatingPanelProps) {
  const language = useLanguage();
  // Handed to `Movable` through a function, because the ref is still null during the first render.
  const room = useRef<HTMLDivElement>(null);
  const [popup, setPopup] = useState<Popup>(null);
  // Computed once per mount, so later changes of size or `x` and `y` don't move the card. Hiding
  // the layer unmounts it, and a dragged place is forgotten. With width 640, height 360 and a
  // short side of 360 it starts at 140, 45. In the other orientation `x` and `y` change roles, and
  // the default is 0, 144.
  const [place, setPlace] = useState(() =>
    layer.Orientation === 0
      ? { x: x ?? (width - stage.short) / 2, y: y ?? (stage.short * 40 + height * 5) / 360 }
      : { x: y ?? 0, y: x ?? height * 0.4 },
  );
  // `tool` is null while a shape is put down, and no tool button is marked then.
  const { tool, colorPenTool, sizePenIndex, valueOpacity, drawing } = layer.state;
  const size = sizePenValues[sizePenIndex] ?? 1;
  // Popups open towards the roomier half: with a height of 360, a card at 200 has them above, one
  // at 180 still below.
  const side = place.y > height / 2 ? styles.above : styles.below;

  // Going from one popup straight to the other is fine: the tool is already null, so the layer
  // keeps the shape it remembered.
  const open = (next: Popup) => {
    setPopup(next);
    layer.putShapeDown();
  };
  // Takes up the remembered tool only if none is in hand, so a pen or eraser stays as it is.
  const close = () => {
    setPopup(null);
    layer.takeShapeUp();
  };
  const toolButton = ({ name, label, imgSrc, tool: own, choose }: SubTool) => (
    <PanelButton
      key={name}
      label={label[language]}
      picture={imgSrc}
      isChosen={own && own === tool}
      onPress={() => {
        // The shape comes back first, then the choice is applied over it. A choice that sets no
        // tool thus leaves the shape in hand.
        close();
        choose(layer);
      }}
    />
  );

  return (
    <>
      <div ref={room} className={styles.room} />
      <Movable
        at={place}
        bounds={() => room.current}
        className={styles.panel}
        style={{ '--u': `${width / 640}px` } as React.CSSProperties}
        onDrop={setPlace}
      >
        <div className={styles.card}>
          <div className={styles.title}>
            <strong>Drawing</strong>
            <button type="button" aria-label={words.close[language]} className={styles.close} onClick={() => layer.Hide()}>
              <TintedPicture src={ToolBtnImages.close.src} />
            </button>
          </div>
          <div className={styles.tools}>
            {drawingTools.map(toolButton)}
            <hr />
            {shapeTools.map(toolButton)}
            <hr />
            <PanelButton
              label={words.undo[language]}
              picture="undo"
              isDisabled={drawing.listActionUndo.length === 0}
              onPress={() => layer.onPressUndo()}
            />
            <PanelButton
              label={words.redo[language]}
              picture="redo"
              isDisabled={drawing.listActionRedo.length === 0}
              onPress={() => layer.onPressRedo()}
            />
          </div>
          <div className={styles.settings}>
            <span>Size</span>
            <button
              type="button"
              aria-expanded={popup === 'size'}
              aria-label={`${words.size[language]} ${Math.trunc(size)}`}
              className={styles.chip}
              onClick={() => open('size')}
            >
              <Dot size={size} />
              {Math.trunc(size)}
            </button>
            <span>Color</span>
            <button
              type="button"
              aria-expanded={popup === 'color'}
              aria-label={words.color[language]}
              className={styles.swatch}
              style={{ backgroundColor: colorPenTool }}
              onClick={() => open('color')}
            />
            <span className={styles.opacity}>
              <span>Opacity</span>
              <Slider
                label={words.opacity[language]}
                value={valueOpacity}
                className={styles.slider}
                onTouch={() => {
                  // Whatever tool was in use, touching the slider ends with the pen. The opacity
                  // itself fades the whole drawing, not just new strokes.
                  close();
                  layer.choosePen();
                }}
                onChange={(value) => layer.OnChangeOpacity(value)}
              />
            </span>
          </div>
        </div>
        {popup === 'size' && (
          <div className={`${styles.popup} ${styles.sizes} ${side}`}>
            {sizePenValues.map((value, index) => (
              <button
                key={value}
                type="button"
                aria-label={`${words.size[language]} ${index + 1}`}
                aria-pressed={index === sizePenIndex}
                onClick={() => {
                  // Passes the index, not the thickness; the layer looks the width up when a
                  // stroke begins.
                  layer.OnChangeSize(index);
                  close();
                }}
              >
                <Dot size={value} />
              </button>
            ))}
          </div>
        )}
        {popup === 'color' && (
          <div className={`${styles.popup} ${styles.colors} ${side}`}>
            {supportedColor.map(({ id, color }) => (
              <button
                key={id}
                type="button"
                aria-label={color}
                aria-pressed={color === colorPenTool}
                style={{ backgroundColor: color }}
                onClick={() => {
                  // Leaves the transparency step alone, so a highlighter stays translucent in its
                  // new colour.
                  layer.OnPressChangeColor(color);
                  close();
                }}
              />
            ))}
          </div>
        )}
      </Movable>
    </>
  );
}

interface PanelButtonProps {
  label: string;
  picture: ButtonPictureName;
  /**
   * Left undefined for plain actions such as undo; React then omits `aria-pressed`, and the button
   * is not announced as a toggle.
   */
  isChosen?: boolean;
  isDisabled?: boolean;
  onPress(): void;
}

/**
 * Belongs at module level: created inside `FloatingPanel` it would be a new component type at each
 * render, and React would remount the buttons.
 */
const PanelButton = ({ label, picture, isChosen, isDisabled, onPress }: PanelButtonProps) => (
  <button
    type="button"
    aria-label={label}
    aria-pressed={isChosen}
    disabled={isDisabled}
    className={styles.tool}
    onClick={onPress}
  >
    <TintedPicture src={ToolBtnImages[picture].src} />
  </button>
);

/** As thick as the strokes of this size. */
const Dot = ({ size }: { size: number }) => <i style={{ width: `calc(var(--u) * ${size})` }} />;
