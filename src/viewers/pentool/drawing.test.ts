/*
 * Plays out drawings step by step with the functions of `drawing.ts`, and checks shape boxes,
 * eraser hits and the layer's size. Every stroke and shape carries a name in its colour, so `look`
 * can turn a drawing into a short string to compare. The undo cases are sentences of step names,
 * run from `emptyDrawing`, where each step gets the drawing that the step before it returned.
 */
import { describe, expect, test } from 'vitest';
import { addShape, addStroke, emptyDrawing, eraseShapes, isRealShape, layerBox, redo, shapeBetween, undo } from './drawing';
import type { PenDrawing, PenShape, PenStroke } from './types';

const stroke = (name: string, type: PenStroke['type'] = 'pen'): PenStroke => ({
  type,
  color: name,
  alpha: 'FF',
  width: 4,
  path: { data: ['1,1', '9,9'] },
});
/**
 * Always 10 wide and 20 high from y 0: A covers x 0 to 10 and B, at 50, covers 50 to 60, so a wipe
 * at x 5 or 55 hits one and misses the other.
 */
const shape = (name: string, x = 0): PenShape => shapeBetween('circle', name, { x, y: 0 }, { x: x + 10, y: 20 });
/** What the page shows: strokes, then shapes, by their colours. */
const look = ({ listLine, listShape }: PenDrawing) => [...listLine, ...listShape].map(({ color }) => color).join(' ');

const steps: Record<string, (drawing: PenDrawing) => PenDrawing> = {
  pen: (drawing) => addStroke(drawing, stroke('pen')),
  light: (drawing) => addStroke(drawing, stroke('light', 'light')),
  eraser: (drawing) => addStroke(drawing, stroke('eraser', 'erase')),
  A: (drawing) => addShape(drawing, shape('A')),
  B: (drawing) => addShape(drawing, shape('B', 50)),
  'wipe A': (drawing) => eraseShapes(drawing, { x: 5, y: 5 }),
  'wipe B': (drawing) => eraseShapes(drawing, { x: 55, y: 5 }),
  undo,
  redo,
};

describe('a drawing', () => {
  // In the last case the undo entries are add A, add B, remove A, add stroke. The first undo drops
  // the stroke, the second puts A back behind B, and the third takes the last shape, which is now
  // A, so B stays.
  test.each([
    { name: 'undo and redo strokes', does: 'pen light eraser undo undo redo', shows: 'pen light' },
    { name: 'a new stroke ends what could be redone', does: 'pen light undo eraser redo', shows: 'pen eraser' },
    { name: 'undo and redo beyond the ends', does: 'redo pen undo undo undo redo redo', shows: 'pen' },
    {
      name: 'an eraser stroke that took two shapes: the stroke comes back first',
      does: 'A B|wipe A|wipe B|eraser undo',
      shows: '',
    },
    { name: '… then the last shape it took', does: 'A B|wipe A|wipe B|eraser undo undo', shows: 'B' },
    { name: '… then the first', does: 'A B|wipe A|wipe B|eraser undo undo undo', shows: 'B A' },
    { name: '… and all of it again', does: 'A B|wipe A|wipe B|eraser undo undo undo redo redo redo', shows: 'eraser' },
    { name: 'a shape that came back lies on top, and is the next to go', does: 'A B|wipe A|eraser undo undo undo', shows: 'B' },
  ])('$name', ({ does, shows }) => {
    // A wipe has a space in its name, so its part stays whole: 'A B|wipe A|eraser undo' becomes A,
    // B, wipe A, eraser, undo.
    const names = does.split('|').flatMap((part) => (part.startsWith('wipe') ? [part] : part.split(' ')));
    // A name that is no key of `steps` leaves the drawing as it was, without an error, so the
    // spelling has to match.
    const drawing = names.reduce((before, name) => steps[name]?.(before) ?? before, emptyDrawing);
    expect(look(drawing)).toBe(shows);
  });

  test('survives its way through the database', () => {
    // Ends with a removed shape waiting in the undo list and an eraser stroke in the redo list, so
    // both lists carry data through the JSON.
    const drawing = [steps.pen, steps.A, steps['wipe A'], steps.eraser, undo].reduce(
      (before, step) => step?.(before) ?? before,
      emptyDrawing,
    );
    const restored: PenDrawing = JSON.parse(JSON.stringify(drawing));
    expect(look(undo(restored))).toBe('pen A');
    expect(look(redo(restored))).toBe('pen eraser');
  });
});

describe('shapes', () => {
  test('a drag makes the same box in every direction; a tap and equal sides make none', () => {
    const forth = shapeBetween('squa', '#000000', { x: 1, y: 2 }, { x: 11.5, y: 5 });
    expect(forth).toEqual({
      type: 'squa',
      posStart: [1, 2],
      posEnd: [11.5, 5],
      width: 10.5,
      height: 3,
      color: '#000000',
      opacity: 1,
    });
    expect(shapeBetween('squa', '#000000', { x: 11.5, y: 5 }, { x: 1, y: 2 })).toEqual(forth);
    const isReal = (x: number, y: number) => isRealShape(shapeBetween('squa', '#000000', { x: 0, y: 0 }, { x, y }));
    // The last one has a real area, but its sides are equal.
    expect([isReal(10, 3), isReal(0, 0), isReal(10, 0), isReal(0, 10), isReal(7, 7)]).toEqual([true, false, false, false, false]);
  });

  test('the eraser takes a shape by its box, edges included, also outside the curve and inside a window', () => {
    // The corner (10, 10) lies outside a curve drawn in this box and (20, 30) is its centre; both
    // count as hits.
    const drawing = addShape(emptyDrawing, shapeBetween('circleTrans', '#000000', { x: 10, y: 10 }, { x: 30, y: 50 }));
    const isErased = (x: number, y: number) => eraseShapes(drawing, { x, y }).listShape.length === 0;
    expect([isErased(10, 10), isErased(30, 50), isErased(20, 30), isErased(9.9, 30), isErased(20, 51)]).toEqual([
      true,
      true,
      true,
      false,
      false,
    ]);
  });
});

// The unit comes from the width after the margins, before the sides are swapped or limited: 892 -
// 50 - 42 = 800, and 800 / 640 = 1.25. A page ratio changes the width alone: 400 / 0.8 = 500, with
// the unit still 892 / 640.
test.each([
  { name: 'landscape', given: { width: 892, height: 412, orientation: 0 }, box: { width: 892, height: 412, unit: 892 / 640 } },
  {
    name: 'margins',
    given: { width: 892, height: 412, marginL: 50, marginR: 42, orientation: 0 },
    box: { width: 800, height: 412, unit: 1.25 },
  },
  {
    name: 'sides given the other way round',
    given: { width: 412, height: 892, orientation: 0 },
    box: { width: 892, height: 412, unit: 412 / 640 },
  },
  {
    name: 'portrait without margins',
    given: { width: 412, height: 892, marginL: 50, orientation: 1 },
    box: { width: 412, height: 892, unit: 412 / 640 },
  },
  {
    name: 'portrait, no wider than high',
    given: { width: 892, height: 412, orientation: 1 },
    box: { width: 412, height: 412, unit: 892 / 640 },
  },
  {
    name: 'as wide as a page',
    given: { width: 892, height: 400, ratioBookBelina: 0.8, orientation: 0 },
    box: { width: 500, height: 400, unit: 892 / 640 },
  },
] as const)('the layer covers its viewer: $name', ({ given, box }) => {
  expect(layerBox(given)).toEqual(box);
});
