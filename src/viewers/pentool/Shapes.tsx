import { Component, memo } from 'react';
import { logger } from '@/platform';
import type { PenShape } from './types';

const isEllipse = ({ type }: PenShape) => type === 'circle' || type === 'circleTrans';
const isWindow = ({ type }: PenShape) => type === 'circleTrans' || type === 'squaTrans';

/** The outline of the shape within its box. */
function outlineOf(shape: PenShape): string {
  const { posStart, posEnd, width, height } = shape;
  if (!isEllipse(shape)) return `M${posStart}H${posEnd[0]}V${posEnd[1]}H${posStart[0]}Z`;
  const half = `a${width / 2},${height / 2} 0 1 0`;
  return `M${posStart[0]},${posStart[1] + height / 2}${half} ${width},0${half} ${-width},0Z`;
}

interface ShapesProps {
  shapes: readonly PenShape[];
  width: number;
  height: number;
}

/** The shapes in the order in which they were drawn. A window fills the whole layer around its outline. */
export const Shapes = memo(function Shapes({ shapes, width, height }: ShapesProps) {
  const layer = `M0,0H${width}V${height}H0Z`;
  return (
    <svg aria-hidden="true">
      {shapes.map((shape, index) => {
        try {
          const outline = (isWindow(shape) ? layer : '') + outlineOf(shape);
          // biome-ignore lint/suspicious/noArrayIndexKey: a shape has no name but its place in the list
          return <path key={index} fill={shape.color} fillRule="evenodd" d={outline} />;
        } catch (error) {
          logger.error('error when render shape: ', error);
          return null;
        }
      })}
    </svg>
  );
});

/** The outline of the shape that is being dragged. It draws itself anew with each move, the layer doesn't. */
export class ShapePreview extends Component<object, { shape: PenShape | null }> {
  state = { shape: null as PenShape | null };

  updateData(shape: PenShape): void {
    this.setState({ shape });
  }

  Hide(): void {
    this.setState({ shape: null });
  }

  render() {
    const { shape } = this.state;
    if (!shape) return null;
    return (
      <svg aria-hidden="true">
        <path fill="none" stroke={shape.color} d={outlineOf(shape)} />
      </svg>
    );
  }
}
