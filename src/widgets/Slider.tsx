import styles from './Slider.module.css';

interface SliderProps {
  label: string;
  /** 0 to 100. */
  value: number;
  /** Dragging up raises the value. */
  isVertical?: boolean;
  /** Every value between, not only whole ones. */
  isExact?: boolean;
  className?: string;
  style?: React.CSSProperties;
  /** A finger takes the thumb, and lets it go. */
  onTouch?(): void;
  onLetGo?(): void;
  onChange(value: number): void;
  /** Told the value that was chosen, if it is another one. */
  onRelease?(value: number): void;
}

/** A thumb without a track of its own: whoever uses it draws one below, or gives it a background in `--track`. */
export function Slider({ label, value, isVertical, isExact = isVertical, onRelease, ...props }: SliderProps) {
  const { className = '', style, onTouch, onLetGo, onChange } = props;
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
      style={style}
      min={0}
      max={100}
      step={isExact ? 'any' : 1}
      value={value}
      onPointerDown={onTouch}
      onPointerUp={onLetGo}
      onPointerCancel={onLetGo}
      onChange={(event) => onChange(Number(event.target.value))}
    />
  );
}
