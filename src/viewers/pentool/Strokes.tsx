import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { usePlacement } from '@/platform';
import { StrokeSurface } from './StrokeSurface';
import type { PenStroke } from './types';

interface StrokesProps {
  /** Receives the surface through which new strokes are drawn. */
  ref: Ref<StrokeSurface>;
  strokes: readonly PenStroke[];
  width: number;
  height: number;
}

/** The canvases that the strokes are painted on. They are painted anew when the window gives the stage another size. */
export function Strokes({ ref, strokes, width, height }: StrokesProps) {
  const finished = useRef<HTMLCanvasElement>(null);
  const current = useRef<HTMLCanvasElement>(null);
  const surface = useRef<StrokeSurface>(null);
  const { scale } = usePlacement();

  useLayoutEffect(() => {
    if (finished.current && current.current) surface.current ??= new StrokeSurface(finished.current, current.current);
    surface.current?.resize(width, height, scale * devicePixelRatio);
    surface.current?.show(strokes);
  });
  useImperativeHandle(ref, () => surface.current as StrokeSurface, []);

  return (
    <>
      <canvas ref={finished} />
      <canvas ref={current} />
    </>
  );
}
