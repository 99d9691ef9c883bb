import type { Point } from '@/widgets';
import type { PenStroke } from './types';

type StrokeStyle = Omit<PenStroke, 'path'>;

/** Finer than this no eye tells the difference, and a cheap phone would run out of memory. */
const finest = 2;

/** A page holds thousands of points, and none needs to be more exact. */
const hundredths = (value: number) => Math.round(value * 100) / 100;

const paths = new WeakMap<PenStroke, Path2D>();

/** A smooth line: each point bends the way between the middles to its neighbours. */
function pathOf(stroke: PenStroke): Path2D {
  const known = paths.get(stroke);
  if (known) return known;
  const path = new Path2D();
  let before: Point | null = null;
  for (const text of stroke.path.data) {
    const [x = 0, y = 0] = text.split(',').map(Number);
    if (before) path.quadraticCurveTo(before.x, before.y, (before.x + x) / 2, (before.y + y) / 2);
    else path.moveTo(x, y);
    before = { x, y };
  }
  // The tiny step makes a tap a dot.
  if (before) path.lineTo(before.x + 0.01, before.y);
  paths.set(stroke, path);
  return path;
}

function prepare(context: CanvasRenderingContext2D, { type, color, width }: StrokeStyle): void {
  context.globalCompositeOperation = type === 'erase' ? 'destination-out' : 'source-over';
  context.strokeStyle = color;
  context.lineWidth = width;
  context.lineCap = 'round';
  context.lineJoin = 'round';
}

/**
 * Shows a list of strokes on one canvas, and the stroke being drawn on a second one above it.
 * A new point costs one short line, however much stands on the page. The upper canvas as a whole carries the stroke's
 * transparency, so that a highlighter that crosses itself stays even. An eraser works on the lower canvas at once.
 */
export class StrokeSurface {
  private shown: readonly PenStroke[] = [];
  private stroke: PenStroke | null = null;
  private last: Point = { x: 0, y: 0 };
  private middle: Point = { x: 0, y: 0 };
  private width = 0;
  private height = 0;
  private scale = 0;

  constructor(
    private readonly finished: HTMLCanvasElement,
    private readonly current: HTMLCanvasElement,
  ) {}

  /** Takes the layer's size in stage units, and how many points of the screen one of them takes. */
  resize(width: number, height: number, density: number): void {
    const scale = Math.min(density, finest);
    if (width === this.width && height === this.height && scale === this.scale) return;
    Object.assign(this, { width, height, scale });
    for (const canvas of [this.finished, this.current]) {
      canvas.width = Math.round(width * scale);
      canvas.height = Math.round(height * scale);
    }
    this.repaint();
  }

  /** Shows exactly these strokes. When they only grew, only the new ones are painted. */
  show(strokes: readonly PenStroke[]): void {
    const hasGrown = strokes.length >= this.shown.length && this.shown.every((stroke, index) => stroke === strokes[index]);
    const added = hasGrown ? strokes.slice(this.shown.length) : strokes;
    const context = this.contextOf(this.finished);
    if (!hasGrown) this.clear(this.finished);
    for (const stroke of added) this.paint(context, stroke);
    this.shown = strokes;
  }

  begin(style: StrokeStyle, at: Point): void {
    this.stroke = { ...style, path: { data: [] } };
    this.current.style.opacity = String(Number.parseInt(style.alpha, 16) / 255);
    this.last = at;
    this.middle = at;
    this.extend(at);
  }

  extend(to: Point): void {
    const { stroke, last, middle } = this;
    if (!stroke) return;
    stroke.path.data.push(`${hundredths(to.x)},${hundredths(to.y)}`);
    const next = { x: (last.x + to.x) / 2, y: (last.y + to.y) / 2 };
    const context = this.contextOf(stroke.type === 'erase' ? this.finished : this.current);
    prepare(context, stroke);
    context.beginPath();
    context.moveTo(middle.x, middle.y);
    context.quadraticCurveTo(last.x, last.y, next.x + 0.01, next.y);
    context.stroke();
    this.last = to;
    this.middle = next;
  }

  /** The finished stroke. It leaves the surface with this call, and comes back with the list that holds it. */
  end(): PenStroke | null {
    const { stroke } = this;
    this.stroke = null;
    this.clear(this.current);
    return stroke;
  }

  /** Drops the stroke being drawn, as if it had never begun. */
  cancel(): void {
    if (this.end()?.type === 'erase') this.repaint();
  }

  private repaint(): void {
    const strokes = this.shown;
    this.clear(this.finished);
    this.shown = [];
    this.show(strokes);
  }

  private paint(context: CanvasRenderingContext2D, stroke: PenStroke): void {
    prepare(context, stroke);
    context.globalAlpha = stroke.type === 'erase' ? 1 : Number.parseInt(stroke.alpha, 16) / 255;
    context.stroke(pathOf(stroke));
    context.globalAlpha = 1;
  }

  private clear(canvas: HTMLCanvasElement): void {
    this.contextOf(canvas).clearRect(0, 0, this.width, this.height);
  }

  private contextOf(canvas: HTMLCanvasElement): CanvasRenderingContext2D {
    const context = canvas.getContext('2d') as CanvasRenderingContext2D;
    context.setTransform(this.scale, 0, 0, this.scale, 0, 0);
    return context;
  }
}
