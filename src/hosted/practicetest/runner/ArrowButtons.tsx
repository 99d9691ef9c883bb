/*
 * Turns the current place into two buttons, asking moveBy for the neighbouring item on either
 * side. Where there is none, the button is disabled and its press leads nowhere.
 */
import { ArrowRight } from 'lucide-react';
import { TouchableScale } from '@/hosted/kit';
import type { TestSlots } from '../records';
import styles from './ArrowButtons.module.css';
import { moveBy, type Place } from './moves';

interface ArrowButtonsProps {
  test: TestSlots;
  place: Place;
  /** `pause` in milliseconds. */
  goTo(next: Place, pause: number): void;
}

/**
 * Each label is at once the React key, the spoken name and the class looked up in the style
 * module.
 */
const ways = [
  { label: 'Previous', step: -1, pause: 100 },
  { label: 'Next', step: 1, pause: 250 },
] as const;

/** In the lower corners, over the question. */
export const ArrowButtons = ({ test, place, goTo }: ArrowButtonsProps) =>
  ways.map(({ label, step, pause }) => {
    const target = moveBy(test, place, step);
    return (
      <TouchableScale
        key={label}
        className={`${styles.place} ${styles[label]}`}
        hitSlop={0}
        aria-label={label}
        disabled={!target}
        onPress={() => target && goTo(target, pause)}
      >
        <ArrowRight strokeWidth={2.5} />
      </TouchableScale>
    );
  });
