import { type PointerEvent, useRef, useState } from 'react';
import { stage, toStage } from '@/platform';
import type { Point } from './drawing';
import styles from './FloatingPanel.module.css';
import { type ButtonPictureName, ToolBtnImages } from './images';
import { labelOf } from './labels';
import type { PenTool } from './PenTool';
import { Slider } from './Slider';
import { TintedPicture } from './TintedPicture';
import { sizePenValues, supportedColor } from './tools';
import type { Tool } from './types';

interface FloatingPanelProps {
  layer: PenTool;
  /** The layer's size. */
  width: number;
  height: number;
  x?: number;
  y?: number;
}

type Popup = 'size' | 'color' | null;

/** Three that draw strokes, four that draw shapes. */
const tools: readonly { tool: Tool; picture: ButtonPictureName; choose(layer: PenTool): void }[] = [
  { tool: 'pen', picture: 'paint', choose: (layer) => layer.OnpressPaint() },
  { tool: 'light', picture: 'painthilight', choose: (layer) => layer.OnpressPainthilight() },
  { tool: 'erase', picture: 'clear', choose: (layer) => layer.OnpressClear() },
  { tool: 'circle', picture: 'elipFull', choose: (layer) => layer.OnpressElipFull() },
  { tool: 'squa', picture: 'reactFull', choose: (layer) => layer.OnpressReactFull() },
  { tool: 'circleTrans', picture: 'elipcircle', choose: (layer) => layer.OnpressElipcircle() },
  { tool: 'squaTrans', picture: 'rectcircle', choose: (layer) => layer.OnpressRectcircle() },
];

/** The tool card of a layer without a tool bar. It shows the layer's own state, and can be dragged about within the layer. */
export function FloatingPanel({ layer, width, height, x, y }: FloatingPanelProps) {
  const [popup, setPopup] = useState<Popup>(null);
  const card = useRef<HTMLDivElement>(null);
  const { place, drag } = useDrag(card, { width, height }, () =>
    layer.Orientation === 0
      ? { x: x ?? (width - stage.short) / 2, y: y ?? (stage.short * 40 + height * 5) / 360 }
      : { x: y ?? 0, y: x ?? height * 0.4 },
  );
  const { tool, colorPenTool, sizePenIndex, valueOpacity, drawing } = layer.state;
  const size = sizePenValues[sizePenIndex] ?? 1;
  const side = place.y > height / 2 ? styles.above : styles.below;

  const open = (next: Popup) => {
    setPopup(next);
    // A shape tool does not outlast the choice of a size or colour; pen, highlighter and eraser do.
    layer.leaveShapeTool();
  };
  const button = (picture: ButtonPictureName, press: () => void, look: { isChosen?: boolean; isDisabled?: boolean } = {}) => (
    <button
      key={picture}
      type="button"
      aria-label={labelOf(picture)}
      aria-pressed={look.isChosen}
      disabled={look.isDisabled}
      className={styles.tool}
      onClick={press}
    >
      <TintedPicture src={ToolBtnImages[picture].src} />
    </button>
  );
  const toolButton = ({ tool: own, picture, choose }: (typeof tools)[number]) =>
    button(
      picture,
      () => {
        setPopup(null);
        choose(layer);
      },
      { isChosen: tool === own },
    );

  return (
    <div
      ref={card}
      className={styles.panel}
      style={{ left: place.x, top: place.y, '--u': `${width / 640}px` } as React.CSSProperties}
      {...drag}
    >
      <div className={styles.card}>
        <div className={styles.title}>
          <strong>Drawing</strong>
          <button type="button" aria-label={labelOf('close')} className={styles.close} onClick={() => layer.Hide()}>
            <TintedPicture src={ToolBtnImages.close.src} />
          </button>
        </div>
        <div className={styles.tools}>
          {tools.slice(0, 3).map(toolButton)}
          {button('clearall', () => layer.removeAll())}
          <hr />
          {tools.slice(3).map(toolButton)}
          <hr />
          {button('undo', () => layer.onPressUndo(), { isDisabled: drawing.listActionUndo.length === 0 })}
          {button('redo', () => layer.onPressRedo(), { isDisabled: drawing.listActionRedo.length === 0 })}
        </div>
        <div className={styles.settings}>
          <span>Size</span>
          <button
            type="button"
            aria-expanded={popup === 'size'}
            aria-label={`${labelOf('size')} ${Math.trunc(size)}`}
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
            aria-label={labelOf('color')}
            className={styles.swatch}
            style={{ backgroundColor: colorPenTool }}
            onClick={() => open('color')}
          />
          <span className={styles.opacity}>
            <span>Opacity</span>
            <Slider
              label={labelOf('opacity')}
              value={valueOpacity}
              className={styles.slider}
              onTouch={() => {
                setPopup(null);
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
              aria-label={`${labelOf('size')} ${index + 1}`}
              aria-pressed={index === sizePenIndex}
              onClick={() => {
                layer.OnChangeSize(index);
                setPopup(null);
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
                layer.OnPressChangeColor(color);
                setPopup(null);
              }}
            />
          ))}
        </div>
      )}
    </div>
  );
}

/** As thick as the strokes of this size. */
const Dot = ({ size }: { size: number }) => <i style={{ width: `calc(var(--u) * ${size})` }} />;

/** Moves the card with the finger, once that has left its place, and keeps it inside the layer. */
function useDrag(card: React.RefObject<HTMLElement | null>, layer: { width: number; height: number }, start: () => Point) {
  const [place, setPlace] = useState(start);
  const held = useRef<{ id: number; from: Point; place: Point; isMoving: boolean } | null>(null);
  const threshold = 5;

  const onPointerDown = (event: PointerEvent<HTMLElement>) => {
    if (event.target instanceof HTMLInputElement) return;
    held.current = { id: event.pointerId, from: toStage(event), place, isMoving: false };
  };
  const onPointerMove = (event: PointerEvent<HTMLElement>) => {
    const drag = held.current;
    if (drag?.id !== event.pointerId || !card.current) return;
    const { x, y } = toStage(event);
    const way = { x: x - drag.from.x, y: y - drag.from.y };
    if (!drag.isMoving && Math.hypot(way.x, way.y) < threshold) return;
    // From here on the press no longer belongs to the button where it began.
    if (!drag.isMoving) card.current.setPointerCapture(event.pointerId);
    drag.isMoving = true;
    const { offsetWidth, offsetHeight } = card.current;
    const within = (value: number, room: number) => Math.max(0, Math.min(value, room));
    setPlace({
      x: within(drag.place.x + way.x, layer.width - offsetWidth),
      y: within(drag.place.y + way.y, layer.height - offsetHeight),
    });
  };
  const onPointerUp = () => {
    held.current = null;
  };
  return { place, drag: { onPointerDown, onPointerMove, onPointerUp, onPointerCancel: onPointerUp } };
}
