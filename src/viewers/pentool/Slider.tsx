import styles from './Slider.module.css';

interface SliderProps {
  label: string;
  /** 0 to 100. */
  value: number;
  /** Dragging up raises the value. */
  isVertical?: boolean;
  className?: string;
  onTouch?(): void;
  onChange(value: number): void;
  onRelease?(value: number): void;
}

/** A thumb without a track of its own: whoever uses it draws one below. */
export function Slider({ label, value, isVertical, className = '', onTouch, onChange, onRelease }: SliderProps) {
  return (
    <input
      ref={(input) => {
        // React tells every move as a change; the browser's own event tells the release.
        const release = () => input && onRelease?.(Number(input.value));
        input?.addEventListener('change', release);
        return () => input?.removeEventListener('change', release);
      }}
      type="range"
      aria-label={label}
      className={`${styles.slider} ${isVertical ? styles.vertical : ''} ${className}`}
      min={0}
      max={100}
      step={isVertical ? 'any' : 1}
      value={value}
      onPointerDown={onTouch}
      onChange={(event) => onChange(Number(event.target.value))}
    />
  );
}
