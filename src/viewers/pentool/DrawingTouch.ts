import type { PointerEvent } from 'react';
import { toStage } from '@/platform';
import type { Point } from './drawing';

/** Is told the way of a stroke or shape, in the layer's own units. */
export interface StrokeListener {
  onStrokeStart(at: Point): void;
  onStrokeChanged(at: Point): void;
  onStrokeEnd(at: Point): void;
  /** The touch counts for nothing. */
  onStrokeLost(): void;
}

/** Of all that touches the layer, follows the one finger, pen or mouse that draws. */
export class DrawingTouch {
  private held: { id: number; type: string; corner: Point } | null = null;

  constructor(private readonly listener: StrokeListener) {}

  /** Whatever is still on the layer draws no more. */
  release(): void {
    this.held = null;
  }

  readonly onPointerDown = (event: PointerEvent<HTMLElement>): void => {
    if (event.button !== 0) return;
    if (this.held) {
      // Only a pen takes over, from the hand that was laid down before it.
      if (event.pointerType !== 'pen' || this.held.type !== 'touch') return;
      this.listener.onStrokeLost();
    }
    const { left, top } = event.currentTarget.getBoundingClientRect();
    this.held = { id: event.pointerId, type: event.pointerType, corner: toStage({ clientX: left, clientY: top }) };
    event.currentTarget.setPointerCapture(event.pointerId);
    this.listener.onStrokeStart(this.positionOf(event, this.held.corner));
  };

  readonly onPointerMove = (event: PointerEvent<HTMLElement>): void => {
    if (this.held?.id !== event.pointerId) return;
    const { corner } = this.held;
    // A browser reports once for each picture it draws, and keeps the points between.
    const moves = event.nativeEvent.getCoalescedEvents?.() ?? [];
    for (const move of moves.length > 0 ? moves : [event]) this.listener.onStrokeChanged(this.positionOf(move, corner));
  };

  readonly onPointerUp = (event: PointerEvent<HTMLElement>): void => {
    if (this.held?.id !== event.pointerId) return;
    const at = this.positionOf(event, this.held.corner);
    this.release();
    this.listener.onStrokeEnd(at);
  };

  private positionOf(event: { clientX: number; clientY: number }, corner: Point): Point {
    const { x, y } = toStage(event);
    return { x: x - corner.x, y: y - corner.y };
  }
}

/** Without this a quick stroke ends as a fling, and the browser takes the next tap on a button for the wish to stop it. */
export function preventFling(element: HTMLElement | null): () => void {
  const prevent = (event: Event) => {
    if (!(event.target instanceof HTMLInputElement)) event.preventDefault();
  };
  element?.addEventListener('touchmove', prevent, { passive: false });
  return () => element?.removeEventListener('touchmove', prevent);
}
