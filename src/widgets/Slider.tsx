import { useEffect, useEffectEvent, useRef } from 'react';
import { boxOnStage } from '@/platform';
import type { Point } from './drag';
import styles from './Slider.module.css';
import { useDrag } from './useDrag';

interface SliderProps {
  label: string;
  /** 0 to 100. */
  value: number;
  /** Dragging up raises the value. */
  isVertical?: boolean;
  /** From one value to the next, also by arrow keys. */
  step?: number | 'any';
  className?: string;
  style?: React.CSSProperties;
  /** A finger takes the thumb, and lets it go. */
  onTouch?(): void;
  onLetGo?(): void;
  onChange(value: number): void;
  /** Told the value that was chosen, if it is another one. */
  onRelease?(value: number): void;
}

/** Half of the thumb, which stays inside. */
const margin = 10;

/** On a turned stage or film. Browsers move their sliders only along the page's own axes. */
function liesAcross(input: HTMLElement): boolean {
  const { width, height } = input.getBoundingClientRect();
  return width > height !== input.offsetWidth > input.offsetHeight;
}

/** A thumb without a track of its own: whoever uses it draws one below, or gives it a background in `--track`. */
export function Slider({ label, value, isVertical, step = isVertical ? 'any' : 1, onRelease, ...props }: SliderProps) {
  const { className = '', style, onTouch, onLetGo, onChange } = props;
  const slider = useRef<HTMLInputElement>(null);

  const release = useEffectEvent((chosen: number) => onRelease?.(chosen));
  useEffect(() => {
    const input = slider.current;
    if (!input) return;
    const leaveToUs = (event: Event) => liesAcross(input) && event.preventDefault();
    input.addEventListener('touchstart', leaveToUs, { passive: false });
    input.addEventListener('mousedown', leaveToUs);
    // React tells every move as a change; the browser's own event tells the release.
    input.addEventListener('change', () => release(Number(input.value)));
  }, []);

  const tell = (event: 'input' | 'change') => slider.current?.dispatchEvent(new Event(event, { bubbles: true }));
  const moveTo = ({ x, y }: Point) => {
    if (!slider.current) return;
    const { left, top, width, height } = boxOnStage(slider.current);
    const [way, length] = width > height ? [x - left, width] : [y - top, height];
    const share = (way - margin) / (length - 2 * margin);
    slider.current.valueAsNumber = 100 * (isVertical ? 1 - share : share);
    tell('input');
  };
  useDrag(slider, {
    threshold: 0,
    isFollowed: ({ currentTarget }) => liesAcross(currentTarget as HTMLElement),
    onLift: moveTo,
    onMove: ({ at }) => moveTo(at),
    onDrop: () => tell('change'),
  });

  return (
    <input
      ref={slider}
      type="range"
      aria-label={label}
      className={`${styles.slider} ${isVertical ? styles.vertical : ''} ${className}`}
      style={style}
      min={0}
      max={100}
      step={step}
      value={value}
      onPointerDown={onTouch}
      onPointerUp={onLetGo}
      onPointerCancel={onLetGo}
      onChange={(event) => onChange(Number(event.target.value))}
    />
  );
}
