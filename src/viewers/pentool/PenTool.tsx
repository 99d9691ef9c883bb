import { Component, createRef } from 'react';
import { boxOnStage } from '@/platform';
import { type DragSettings, followFinger, type Point } from '@/widgets';
import {
  addShape,
  addStroke,
  emptyDrawing,
  eraseShapes,
  isRealShape,
  type LayerBox,
  layerBox,
  redo,
  shapeBetween,
  undo,
} from './drawing';
import { FloatingPanel } from './FloatingPanel';
import { DrawingHistory, type DrawingOwner, type DrawingPlace } from './history';
import styles from './PenTool.module.css';
import { ShapePreview, Shapes } from './Shapes';
import type { StrokeSurface } from './StrokeSurface';
import { Strokes } from './Strokes';
import { sizePenValues } from './tools';
import type { LayerOrientation, PenDrawing, PenShape, PenStroke, PenToolProps, PenToolRef, StrokeType, Tool } from './types';

const alphaValues = ['33', '66', '99', 'CC', 'FF'];
const opaque = 4;
const translucent = 2;
/** How long after a clear all a stroke that was still on its way gets no undo entry, and another clear all is ignored. */
const clearPause = 250;

const isStroke = (tool: Tool | null): tool is StrokeType => tool === 'pen' || tool === 'light' || tool === 'erase';

interface PenToolState {
  /** The layer takes touches. */
  isShow: boolean;
  /** The layer has its size. */
  PaintDisplay: boolean;
  tool: Tool | null;
  alphaPenToolIndex: number;
  colorPenTool: string;
  sizePenIndex: number;
  valueOpacity: number;
  drawing: PenDrawing;
}

/**
 * A transparent layer over what a viewer shows, to draw on. It keeps a drawing for each page and spread of a book,
 * or for each activity. While it is hidden the drawing stays visible and touches reach what lies below.
 */
export class PenTool extends Component<PenToolProps, PenToolState> implements PenToolRef {
  state: PenToolState = {
    isShow: false,
    PaintDisplay: true,
    tool: 'pen',
    alphaPenToolIndex: opaque,
    colorPenTool: '#000000',
    sizePenIndex: 3,
    valueOpacity: 100,
    drawing: emptyDrawing,
  };
  Orientation: LayerOrientation = 0;

  private readonly margins = { marginL: this.props.marginL, marginR: this.props.marginR };
  private readonly strokes = createRef<StrokeSurface>();
  private readonly preview = createRef<ShapePreview>();
  private history: DrawingHistory | null = null;
  /** The drawing on the layer; none while the viewer changes its layout. */
  private place: DrawingPlace | null = null;
  /** What is on the layer; the state follows it. */
  private drawing = emptyDrawing;
  private IndexPage = 0;
  /** What the finger on the layer draws with, where on the layer something on the stage lies, and where the finger began. */
  private drag: { tool: Tool | null; onLayer(at: Point): Point; start: Point } | null = null;
  /** The shape that comes back into the hand. */
  private putDown: Tool = 'pen';
  private clearedAt = Number.NEGATIVE_INFINITY;

  async componentDidMount(): Promise<void> {
    if (!this.history) this.props.childRef?.(this);
    if (this.props.isMEVSlide) return this.initMEV();
    const { IdBook, dataPage, ListSinglePage } = this.props;
    const empty = (pages: readonly unknown[] = []) => pages.map(() => emptyDrawing);
    await this.open(
      { IdBook: IdBook ?? 0 },
      { LinesDoublePage: empty(dataPage), LinesSinglePage: empty(ListSinglePage) },
      { list: this.props.GetIsDoublePage?.() ? 'LinesSinglePage' : 'LinesDoublePage', index: this.IndexPage },
    );
  }

  componentDidUpdate(): void {
    const { isMEVSlide, dataMEV } = this.props;
    // A viewer may have called `initMEV` before its new activity arrived here.
    if (isMEVSlide && dataMEV && !this.history?.isOf(dataMEV)) void this.initMEV();
  }

  componentWillUnmount(): void {
    this.history?.close();
  }

  async initMEV(): Promise<void> {
    const { dataMEV } = this.props;
    if (dataMEV) await this.open(dataMEV, { LinesActivity: [emptyDrawing] }, { list: 'LinesActivity', index: 0 });
  }

  /** Shows a drawing of `owner`. One that arrives late is shown only if its owner is still the one on the layer. */
  private async open(
    owner: DrawingOwner,
    lists: ConstructorParameters<typeof DrawingHistory>[1],
    place: DrawingPlace,
  ): Promise<void> {
    this.finishStroke();
    if (!this.history?.isOf(owner)) {
      const history = new DrawingHistory(owner, lists, () => {
        if (this.history === history && this.place) this.showPlace(this.place);
      });
      this.history?.close();
      this.history = history;
    }
    this.showPlace(place);
    await this.history.read();
  }

  private showPlace(place: DrawingPlace): void {
    this.place = place;
    this.show(this.history?.at(place) ?? emptyDrawing);
  }

  private show(drawing: PenDrawing): void {
    this.drawing = drawing;
    this.setState({ drawing });
  }

  onChangePageIndex(index: number, isSinglePage: boolean): void {
    this.finishStroke();
    this.IndexPage = index;
    this.showPlace({ list: isSinglePage ? 'LinesSinglePage' : 'LinesDoublePage', index });
  }

  PaintDisplayShow(): void {
    this.setState({ PaintDisplay: true });
  }

  /** The drawing comes back with the next page change, which tells the page in the new layout. */
  PaintDisplayHide(): void {
    this.finishStroke();
    this.place = null;
    this.show(emptyDrawing);
    this.setState({ PaintDisplay: false });
  }

  async SavePenToolHistory(): Promise<void> {
    await this.history?.save();
  }

  savePenMEV(): Promise<void> {
    return this.SavePenToolHistory();
  }

  setListShape(listShape: readonly PenShape[]): void {
    this.show({ ...this.drawing, listShape });
  }

  setListDraw(listLine: readonly PenStroke[]): void {
    this.show({ ...this.drawing, listLine });
  }

  Show(orientation: LayerOrientation = 0): void {
    this.Orientation = orientation;
    this.setState({ isShow: true });
  }

  Hide(): void {
    this.finishStroke();
    this.takeShapeUp();
    this.props.onClose?.();
    this.setState({ isShow: false });
  }

  OnpressPaint(): void {
    this.setState({ tool: 'pen', alphaPenToolIndex: opaque });
  }

  OnpressPainthilight(): void {
    this.setState({ tool: 'light', alphaPenToolIndex: translucent });
  }

  OnpressClear(): void {
    this.setState({ tool: 'erase' });
  }

  OnpressClearall(): void {
    this.removeAll();
  }

  OnpressElipFull(): void {
    this.setState({ tool: 'circle' });
  }

  OnpressReactFull(): void {
    this.setState({ tool: 'squa' });
  }

  OnpressElipcircle(): void {
    this.setState({ tool: 'circleTrans' });
  }

  OnpressRectcircle(): void {
    this.setState({ tool: 'squaTrans' });
  }

  /** The pen at the transparency that was last in use. */
  choosePen(): void {
    this.setState({ tool: 'pen' });
  }

  /** While a size or colour is chosen. */
  putShapeDown(): void {
    const { tool } = this.state;
    if (!tool || isStroke(tool)) return;
    this.putDown = tool;
    this.setState({ tool: null });
  }

  takeShapeUp(): void {
    this.setState(({ tool }) => ({ tool: tool ?? this.putDown }));
  }

  OnPressChangeColor(color: string): void {
    this.setState({ colorPenTool: color });
  }

  OnChangeSize(index: number): void {
    this.setState({ sizePenIndex: index });
  }

  OnChangeOpacity(value: number): void {
    this.setState({ valueOpacity: value });
  }

  onPressUndo(): void {
    this.change(undo);
  }

  onPressRedo(): void {
    this.change(redo);
  }

  /** Can't be undone. */
  removeAll(): void {
    if (this.isClearing()) return;
    this.clearedAt = performance.now();
    this.change(() => emptyDrawing);
  }

  private isClearing(): boolean {
    return performance.now() - this.clearedAt < clearPause;
  }

  /** Every change that the user makes goes this way: it is shown, remembered for its page, and written. */
  private change(how: (drawing: PenDrawing) => PenDrawing): void {
    const { history, place } = this;
    const drawing = how(this.drawing);
    if (!history || !place || drawing === this.drawing) return;
    this.show(drawing);
    history.put(place, drawing);
    void history.save();
  }

  private get box(): LayerBox {
    return layerBox({ ...this.props, ...this.margins, orientation: this.Orientation });
  }

  private get surface(): StrokeSurface | null {
    return this.strokes.current;
  }

  private readonly takeTouches = (layer: HTMLElement | null) => {
    if (!layer) return;
    const settings: DragSettings = {
      threshold: 0,
      isDrawing: true,
      onLift: (at) => {
        // It may be zoomed with the page below.
        const { left, top, width } = boxOnStage(layer);
        const scale = width / layer.offsetWidth;
        this.begin(at, ({ x, y }) => ({ x: (x - left) / scale, y: (y - top) / scale }));
      },
      onMove: ({ at }) => this.extend(at),
      onDrop: ({ at }, isLost) => (isLost ? this.dropStroke() : this.end(at)),
    };
    return followFinger(layer, () => settings);
  };

  private begin(finger: Point, onLayer: (at: Point) => Point): void {
    const { tool, colorPenTool, alphaPenToolIndex, sizePenIndex } = this.state;
    const start = onLayer(finger);
    this.drag = { tool, onLayer, start };
    if (!isStroke(tool)) return;
    const alpha = alphaValues[alphaPenToolIndex] ?? 'FF';
    const width = (sizePenValues[sizePenIndex] ?? 1) * this.box.unit;
    this.surface?.begin({ type: tool, color: colorPenTool, alpha, width }, start);
  }

  private extend(finger: Point): void {
    if (!this.drag) return;
    const { tool, onLayer, start } = this.drag;
    const at = onLayer(finger);
    if (isStroke(tool)) this.surface?.extend(at);
    else if (tool && !this.props.hasPanel)
      this.preview.current?.updateData(shapeBetween(tool, this.state.colorPenTool, start, at));
    if (tool === 'erase') this.change((drawing) => eraseShapes(drawing, at));
  }

  private end(finger: Point): void {
    if (!this.drag) return;
    const { tool, onLayer, start } = this.drag;
    const at = onLayer(finger);
    this.finishStroke();
    if (this.isClearing()) return;
    // Where an eraser is lifted counts in whole units.
    if (tool === 'erase') this.change((drawing) => eraseShapes(drawing, { x: Math.trunc(at.x), y: Math.trunc(at.y) }));
    if (!tool || isStroke(tool)) return;
    const shape = shapeBetween(tool, this.state.colorPenTool, start, at);
    if (isRealShape(shape)) this.change((drawing) => addShape(drawing, shape));
  }

  /** The touch counts for nothing. */
  private dropStroke(): void {
    this.drag = null;
    this.surface?.cancel();
    this.preview.current?.Hide();
  }

  /** Also when the layer turns to another page under the finger: the stroke belongs to the page where it was made. */
  private finishStroke(): void {
    const stroke = this.surface?.end();
    this.dropStroke();
    if (!stroke) return;
    this.change((drawing) =>
      this.isClearing() ? { ...drawing, listLine: [...drawing.listLine, stroke] } : addStroke(drawing, stroke),
    );
  }

  render() {
    const { style, zIndex, hasPanel, x, y } = this.props;
    const { isShow, PaintDisplay, valueOpacity, drawing } = this.state;
    const { width, height } = this.box;
    const size = PaintDisplay ? { width, height } : { width: 0, height: 0 };
    return (
      <div className={styles.layer} style={{ ...style, ...size, zIndex }}>
        <div ref={this.takeTouches} className={`${styles.drawing} ${isShow ? styles.takesTouches : ''}`}>
          <div className={styles.strokes} style={{ opacity: valueOpacity / 100 }}>
            <Strokes ref={this.strokes} strokes={drawing.listLine} width={width} height={height} />
          </div>
          <div className={styles.shapes} style={{ opacity: valueOpacity / 100 }}>
            <Shapes shapes={drawing.listShape} width={width} height={height} />
            <ShapePreview ref={this.preview} />
          </div>
        </div>
        {hasPanel && isShow && <FloatingPanel layer={this} width={width} height={height} x={x} y={y} />}
      </div>
    );
  }
}
