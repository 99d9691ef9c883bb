import type { Point } from '@/widgets';
import type { LayerOrientation, PenDrawing, PenShape, PenStroke, RedoAction, ShapeType, UndoAction } from './types';

export const emptyDrawing: PenDrawing = { listLine: [], listShape: [], listActionUndo: [], listActionRedo: [] };

export const addStroke = (drawing: PenDrawing, stroke: PenStroke): PenDrawing => ({
  listLine: [...drawing.listLine, stroke],
  listShape: drawing.listShape,
  listActionUndo: [...drawing.listActionUndo, { type: 'addDraw' }],
  listActionRedo: [],
});

export const addShape = (drawing: PenDrawing, shape: PenShape): PenDrawing => ({
  listLine: drawing.listLine,
  listShape: [...drawing.listShape, shape],
  listActionUndo: [...drawing.listActionUndo, { type: 'addShape' }],
  listActionRedo: [],
});

/** The box between two corners, whichever way it was dragged. */
export function shapeBetween(type: ShapeType, color: string, from: Point, to: Point): PenShape {
  const posStart: PenShape['posStart'] = [Math.min(from.x, to.x), Math.min(from.y, to.y)];
  const posEnd: PenShape['posEnd'] = [Math.max(from.x, to.x), Math.max(from.y, to.y)];
  return { type, posStart, posEnd, width: posEnd[0] - posStart[0], height: posEnd[1] - posStart[1], color, opacity: 1 };
}

/** A tap makes no shape, and neither does a box with equal sides. */
export const isRealShape = ({ width, height }: PenShape): boolean => width > 0 && height > 0 && width !== height;

const isHit = ({ posStart, posEnd }: PenShape, { x, y }: Point) =>
  posStart[0] <= x && x <= posEnd[0] && posStart[1] <= y && y <= posEnd[1];

/** The eraser takes a shape away as soon as it touches its box; for a window that is its clear part. */
export function eraseShapes(drawing: PenDrawing, at: Point): PenDrawing {
  const hit = drawing.listShape.filter((shape) => isHit(shape, at));
  if (hit.length === 0) return drawing;
  return {
    ...drawing,
    listShape: drawing.listShape.filter((shape) => !hit.includes(shape)),
    listActionUndo: [...drawing.listActionUndo, ...hit.map((data): UndoAction => ({ type: 'removeShape', data }))],
  };
}

export function undo(drawing: PenDrawing): PenDrawing {
  const action = drawing.listActionUndo.at(-1);
  if (!action) return drawing;
  const { listLine, listShape } = drawing;
  const taken = (changes: Partial<PenDrawing>, redo: RedoAction): PenDrawing => ({
    ...drawing,
    ...changes,
    listActionUndo: drawing.listActionUndo.slice(0, -1),
    listActionRedo: [...drawing.listActionRedo, redo],
  });

  if (action.type === 'addDraw') return taken({ listLine: listLine.slice(0, -1) }, { type: 'draw', data: listLine.at(-1) });
  if (action.type === 'removeShape') return taken({ listShape: [...listShape, action.data] }, action);
  const shape = listShape.at(-1);
  return shape ? taken({ listShape: listShape.slice(0, -1) }, { type: 'shape', data: shape }) : withoutLastUndo(drawing);
}

/** An entry that names a shape which is no longer there has nothing to take back. */
const withoutLastUndo = (drawing: PenDrawing): PenDrawing => ({
  ...drawing,
  listActionUndo: drawing.listActionUndo.slice(0, -1),
});

export function redo(drawing: PenDrawing): PenDrawing {
  const action = drawing.listActionRedo.at(-1);
  if (!action) return drawing;
  const { listLine, listShape } = drawing;
  const done = (changes: Partial<PenDrawing>, undone: UndoAction): PenDrawing => ({
    ...drawing,
    ...changes,
    listActionUndo: [...drawing.listActionUndo, undone],
    listActionRedo: drawing.listActionRedo.slice(0, -1),
  });

  if (action.type === 'draw') return done({ listLine: action.data ? [...listLine, action.data] : listLine }, { type: 'addDraw' });
  if (action.type === 'shape') return done({ listShape: [...listShape, action.data] }, { type: 'addShape' });
  // Its undo put the shape last.
  return done({ listShape: listShape.slice(0, -1) }, { type: 'removeShape', data: listShape.at(-1) ?? action.data });
}

/** What was drawn while the stored drawing could not be read yet, laid over it. */
export const joinDrawings = (stored: PenDrawing, drawn: PenDrawing): PenDrawing =>
  drawn === emptyDrawing
    ? stored
    : {
        listLine: [...stored.listLine, ...drawn.listLine],
        listShape: [...stored.listShape, ...drawn.listShape],
        listActionUndo: [...stored.listActionUndo, ...drawn.listActionUndo],
        listActionRedo: drawn.listActionRedo,
      };

export interface LayerBox {
  width: number;
  height: number;
  /** The thickness of a stroke of size 1. */
  unit: number;
}

/** The room that the layer takes, from what its viewer gives it. */
export function layerBox(given: {
  width: number;
  height: number;
  marginL?: number;
  marginR?: number;
  orientation: LayerOrientation;
  ratioBookBelina?: number;
}): LayerBox {
  const { orientation, height, ratioBookBelina } = given;
  const isLandscape = orientation === 0;
  const width = isLandscape ? given.width - (given.marginL ?? 0) - (given.marginR ?? 0) : given.width;
  const unit = width / 640;
  const box = isLandscape
    ? { width: Math.max(width, height), height: Math.min(width, height) }
    : { width: Math.min(width, height), height };
  return { ...box, width: ratioBookBelina ? box.height / ratioBookBelina : box.width, unit };
}
