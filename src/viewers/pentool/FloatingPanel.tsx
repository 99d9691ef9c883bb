import { type PointerEvent, useRef, useState } from 'react';
import { useLanguage } from '@/core';
import { stage, toStage } from '@/platform';
import { TintedPicture } from '@/widgets';
import type { Point } from './drawing';
import styles from './FloatingPanel.module.css';
import { type ButtonPictureName, ToolBtnImages } from './images';
import type { PenTool } from './PenTool';
import { Slider } from './Slider';
import { drawingTools, type SubTool, shapeTools, sizePenValues, supportedColor } from './tools';
import { words } from './words';

interface FloatingPanelProps {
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
  const toolButton = ({ name, label, imgSrc, tool: own, choose }: SubTool) => (
    <PanelButton
      key={name}
      label={label[language]}
      picture={imgSrc}
      isChosen={own && own === tool}
      onPress={() => {
        setPopup(null);
        choose(layer);
      }}
    />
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
              aria-label={`${words.size[language]} ${index + 1}`}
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

interface PanelButtonProps {
  label: string;
  picture: ButtonPictureName;
  isChosen?: boolean;
  isDisabled?: boolean;
  onPress(): void;
}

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
