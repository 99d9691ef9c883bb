import { StrokeSurface } from './StrokeSurface';
import type { PenStroke, StrokeType } from './types';

const width = 892;
const height = 412;
const pointsInStroke = 60;

const wave = (index: number, point: number) => ({
  x: ((index * 37) % (width - 200)) + point * 3,
  y: ((index * 53) % (height - 60)) + 30 + Math.sin(point / 4) * 25,
});

const strokeOf = (index: number): PenStroke => ({
  type: index % 5 === 4 ? 'erase' : index % 5 === 3 ? 'light' : 'pen',
  color: '#3268F2',
  alpha: index % 5 === 3 ? '99' : 'FF',
  width: 6,
  path: { data: Array.from({ length: pointsInStroke }, (_, point) => Object.values(wave(index, point)).join(',')) },
});

/** Milliseconds that one more point takes, painted, with so many strokes on the page. */
function timeOfPoint(type: StrokeType, strokes: number): number {
  const [finished, current] = [document.createElement('canvas'), document.createElement('canvas')];
  const surface = new StrokeSurface(finished, current);
  surface.resize(width, height, devicePixelRatio);
  surface.show(Array.from({ length: strokes }, (_, index) => strokeOf(index)));
  const canvas = type === 'erase' ? finished : current;
  // Reading a pixel makes the browser finish what it has only noted down.
  const settle = () => canvas.getContext('2d')?.getImageData(0, 0, 1, 1);

  const points = 3000;
  surface.begin({ type, color: '#000000', alpha: 'FF', width: 6 }, wave(0, 0));
  settle();
  const start = performance.now();
  for (let point = 1; point <= points; point++) surface.extend(wave(point % 7, point % pointsInStroke));
  settle();
  return (performance.now() - start) / points;
}

const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

/** Runs in a page. A point must cost the same on a full page as on an empty one. */
export function benchmarkPen(): { tool: StrokeType; with10: number; with500: number; ratio: number }[] {
  return (['pen', 'light', 'erase'] as const).map((tool) => {
    const runs = Array.from({ length: 9 }, () => [timeOfPoint(tool, 10), timeOfPoint(tool, 500)] as const);
    const with10 = median(runs.map(([time]) => time));
    const with500 = median(runs.map(([, time]) => time));
    return { tool, with10, with500, ratio: with500 / with10 };
  });
}
