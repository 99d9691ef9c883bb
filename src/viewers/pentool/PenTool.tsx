import { Component, createRef, type PointerEvent } from 'react';
import { toStage } from '@/platform';
import {
  addShape,
  addStroke,
  emptyDrawing,
  eraseShapes,
  isRealShape,
  type LayerBox,
  layerBox,
  type Point,
  redo,
  shapeBetween,
  undo,
} from './drawing';
import { FloatingPanel } from './FloatingPanel';
import { DrawingHistory, type DrawingOwner, type DrawingPlace } from './history';
import styles from './PenTool.module.css';
import { ShapePreview, Shapes } from './Shapes';
import { StrokeSurface } from './StrokeSurface';
import { sizePenValues } from './tools';
import type { LayerOrientation, PenDrawing, PenToolProps, PenToolRef, StrokeType, Tool } from './types';

const alphaValues = ['33', '66', '99', 'CC', 'FF'];
const opaque = 4;
const translucent = 2;
/** How long after a clear all a stroke that was still on its way gets no undo entry, and another clear all is ignored. */
const clearPause = 250;

const isStroke = (tool: Tool | null): tool is StrokeType => tool === 'pen' || tool === 'light' || tool === 'erase';
const round = (value: number) => Math.round(value * 100) / 100;

export interface PenToolState {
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

interface Touch {
  id: number;
  type: string;
  /** The layer's corner, and for a shape the point where it was begun. */
  corner: Point;
  start: Point;
  tool: Tool | null;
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

  private readonly finished = createRef<HTMLCanvasElement>();
  private readonly current = createRef<HTMLCanvasElement>();
  private readonly preview = createRef<ShapePreview>();
  private surface: StrokeSurface | null = null;
  private history: DrawingHistory | null = null;
  /** The drawing on the layer; none while the viewer changes its layout. */
  private place: DrawingPlace | null = null;
  private IndexPage = 0;
  private touch: Touch | null = null;
  private clearedAt = Number.NEGATIVE_INFINITY;

  async componentDidMount(): Promise<void> {
    if (this.finished.current && this.current.current && !this.surface) {
      this.surface = new StrokeSurface(this.finished.current, this.current.current);
      this.props.childRef?.(this);
    }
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
    this.paint();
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
      this.history = history;
    }
    this.showPlace(place);
    await this.history.read();
  }

  private showPlace(place: DrawingPlace): void {
    this.place = place;
    this.setState({ drawing: this.history?.at(place) ?? emptyDrawing });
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
    this.setState({ PaintDisplay: false, drawing: emptyDrawing });
  }

  async SavePenToolHistory(): Promise<void> {
    await this.history?.save();
  }

  Show(orientation: LayerOrientation = 0): void {
    this.Orientation = orientation;
    this.setState({ isShow: true });
  }

  Hide(): void {
    this.finishStroke();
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

  leaveShapeTool(): void {
    if (!isStroke(this.state.tool)) this.setState({ tool: null });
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

  /** Every change of the drawing goes this way: it is shown, remembered for its page, and written. */
  private change(how: (drawing: PenDrawing) => PenDrawing): void {
    const { history, place } = this;
    if (!history || !place) return;
    const before = history.at(place);
    const drawing = how(before);
    if (drawing === before) return;
    void history.put(place, drawing);
    this.setState({ drawing });
  }

  private get box(): LayerBox {
    return layerBox({ ...this.props, orientation: this.Orientation });
  }

  private paint(): void {
    const { width, height } = this.box;
    this.surface?.resize(width, height);
    this.surface?.show(this.state.drawing.listLine);
  }

  private positionOf(event: { clientX: number; clientY: number }, corner: Point): Point {
    const { x, y } = toStage(event);
    return { x: round(x - corner.x), y: round(y - corner.y) };
  }

  private readonly onPointerDown = (event: PointerEvent<HTMLDivElement>): void => {
    if (event.button !== 0) return;
    // One finger draws. Only a pen takes over, from the hand that was laid down before it.
    if (this.touch && !(event.pointerType === 'pen' && this.touch.type === 'touch')) return;
    this.dropStroke();

    const { left, top } = event.currentTarget.getBoundingClientRect();
    const corner = toStage({ clientX: left, clientY: top });
    const start = this.positionOf(event, corner);
    const { tool, colorPenTool, alphaPenToolIndex, sizePenIndex } = this.state;
    this.touch = { id: event.pointerId, type: event.pointerType, corner, start, tool };
    event.currentTarget.setPointerCapture(event.pointerId);
    if (!isStroke(tool)) return;
    this.surface?.begin(
      {
        type: tool,
        color: colorPenTool,
        alpha: alphaValues[alphaPenToolIndex] ?? 'FF',
        width: round((sizePenValues[sizePenIndex] ?? 1) * this.box.unit),
      },
      start,
    );
  };

  private readonly onPointerMove = (event: PointerEvent<HTMLDivElement>): void => {
    const { touch } = this;
    if (touch?.id !== event.pointerId) return;
    const moves = event.nativeEvent.getCoalescedEvents?.() ?? [];
    for (const move of moves.length > 0 ? moves : [event.nativeEvent]) this.moveTo(this.positionOf(move, touch.corner), touch);
  };

  private moveTo(at: Point, { tool, start }: Touch): void {
    if (isStroke(tool)) this.surface?.extend(at);
    else if (tool && !this.props.hasPanel)
      this.preview.current?.updateData(shapeBetween(tool, this.state.colorPenTool, start, at));
    if (tool === 'erase') this.change((drawing) => eraseShapes(drawing, at));
  }

  private readonly onPointerUp = (event: PointerEvent<HTMLDivElement>): void => {
    const { touch } = this;
    if (touch?.id !== event.pointerId) return;
    const at = this.positionOf(event, touch.corner);
    if (isStroke(touch.tool)) this.finishStroke(at);
    else this.finishShape(at, touch);
  };

  private finishShape(at: Point, { tool, start }: Touch): void {
    this.dropStroke();
    if (!tool || isStroke(tool) || this.isClearing()) return;
    const shape = shapeBetween(tool, this.state.colorPenTool, start, at);
    if (isRealShape(shape)) this.change((drawing) => addShape(drawing, shape));
  }

  /** Also when the layer turns to another page under the finger: the stroke belongs to the page where it was made. */
  private finishStroke(at?: Point): void {
    const stroke = this.surface?.end();
    this.dropStroke();
    if (!stroke) return;
    this.change((drawing) =>
      this.isClearing() ? { ...drawing, listLine: [...drawing.listLine, stroke] } : addStroke(drawing, stroke),
    );
    if (stroke.type === 'erase' && at) this.change((drawing) => eraseShapes(drawing, at));
  }

  private dropStroke(): void {
    this.touch = null;
    this.surface?.cancel();
    this.preview.current?.Hide();
  }

  render() {
    const { style, zIndex, hasPanel, x, y } = this.props;
    const { isShow, PaintDisplay, valueOpacity, drawing } = this.state;
    const { width, height } = this.box;
    const size = PaintDisplay ? { width, height } : { width: 0, height: 0 };
    return (
      <div className={styles.layer} style={{ ...style, ...size, zIndex }}>
        <div
          className={`${styles.drawing} ${isShow ? styles.takesTouches : ''}`}
          onPointerDown={this.onPointerDown}
          onPointerMove={this.onPointerMove}
          onPointerUp={this.onPointerUp}
          onPointerCancel={this.onPointerUp}
        >
          <div className={styles.strokes} style={{ opacity: valueOpacity / 100 }}>
            <canvas ref={this.finished} />
            <canvas ref={this.current} />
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
