import type { CSSProperties } from 'react';

/** What a stroke does to the page: an opaque line, a translucent one, or wiping what lies under it. */
export type StrokeType = 'pen' | 'light' | 'erase';
export type ShapeType = 'circle' | 'squa' | 'circleTrans' | 'squaTrans';
export type Tool = StrokeType | ShapeType;

/** A finished stroke, as it is stored. Its points are texts "x,y" in the layer's own units. */
export interface PenStroke {
  type: StrokeType;
  color: string;
  /** Two hexadecimal digits, "FF" opaque. */
  alpha: string;
  width: number;
  path: { data: string[] };
}

/** A filled shape, or a window: the layer covered in the colour except inside the shape. */
export interface PenShape {
  type: ShapeType;
  posStart: [x: number, y: number];
  posEnd: [x: number, y: number];
  width: number;
  height: number;
  color: string;
  opacity: 1;
}

export type UndoAction = { type: 'addDraw' } | { type: 'addShape' } | { type: 'removeShape'; data: PenShape };
export type RedoAction =
  { type: 'draw'; data?: PenStroke } | { type: 'shape'; data: PenShape } | { type: 'removeShape'; data: PenShape };

/** The drawing of one page, spread, activity or slide. Never changed in place. */
export interface PenDrawing {
  readonly listLine: readonly PenStroke[];
  readonly listShape: readonly PenShape[];
  readonly listActionUndo: readonly UndoAction[];
  readonly listActionRedo: readonly RedoAction[];
}

/** Names the activity or slide that a drawing belongs to. */
export interface ActivityKey {
  IdBook: number;
  IdTheme: number | null;
  IdLesson: number | null;
  IdActivity: number | null;
}

/** 0 the landscape layout, anything else portrait with one page at a time. */
export type LayerOrientation = 0 | 1;

export interface PenToolProps {
  /** Receives the layer as soon as it is mounted. */
  childRef?(layer: PenToolRef): void;
  /** The area to cover, in stage units. */
  width: number;
  height: number;
  /** Taken off the width in the landscape layout. Read once, when the layer is created. */
  marginL?: number;
  marginR?: number;
  style?: CSSProperties;
  zIndex?: number;
  /** Height to width of a page: the layer becomes as wide as the page is. */
  ratioBookBelina?: number;
  onClose?(): void;

  /** Activity mode: one drawing for each `dataMEV`. The layer loads it when it is mounted and on `initMEV`. */
  isMEVSlide?: boolean;
  dataMEV?: ActivityKey;

  /** Page mode: one drawing for each page and one for each spread of the book. */
  IdBook?: number;
  dataPage?: readonly unknown[];
  ListSinglePage?: readonly unknown[];
  /** True while the viewer shows one page at a time. */
  GetIsDoublePage?(): boolean | null | undefined;

  /** Viewers without a tool bar: the layer carries a panel of its own that can be dragged, from `x`, `y` on. */
  hasPanel?: boolean;
  x?: number;
  y?: number;
}

/** What viewers, the tool bar and the panels ask of the drawing layer. */
export interface PenToolRef {
  Orientation: LayerOrientation;
  /** Takes touches from now on. */
  Show(orientation?: LayerOrientation): void;
  /** Lets touches reach what lies below. The drawing stays visible. */
  Hide(): void;

  OnpressPaint(): void;
  OnpressPainthilight(): void;
  OnpressClear(): void;
  OnpressClearall(): void;
  OnpressElipFull(): void;
  OnpressReactFull(): void;
  OnpressElipcircle(): void;
  OnpressRectcircle(): void;
  OnPressChangeColor(color: string): void;
  /** 0 to 7. */
  OnChangeSize(index: number): void;
  /** 0 to 100, of everything drawn. */
  OnChangeOpacity(value: number): void;

  onPressUndo(): void;
  onPressRedo(): void;
  removeAll(): void;

  /** Page mode: shows the drawing of another page, or of another spread. */
  onChangePageIndex(index: number, isSinglePage: boolean): void;
  /** Activity mode: shows the drawing of the activity that `dataMEV` names now. */
  initMEV(): Promise<void>;
  /** The mount step. Run again, it shows the drawing of the layout that the viewer has now. */
  componentDidMount(): Promise<void>;
  SavePenToolHistory(): Promise<void>;
  /** The same for the drawing of an activity. */
  savePenMEV(): Promise<void>;
  /** These two show other shapes or strokes, until the page changes. They are stored only with a change that the user makes. */
  setListShape(shapes: readonly PenShape[]): void;
  setListDraw(strokes: readonly PenStroke[]): void;
  PaintDisplayShow(): void;
  PaintDisplayHide(): void;
}

/** A dialog or menu that the tool bar opens and closes. */
interface Opened {
  state: { isShow?: boolean };
  Hide(): void;
}

/** The contents menu: of slides with three levels, of books with two. */
export interface ContentsMenuRef extends Opened {
  Show(IdTheme: number, IdLesson: number, IdActivityOrOrientation?: number, orientation?: number): void;
  SetCurrentValue(IdTheme: number, IdLesson: number, IdActivity?: number): void;
}

interface PageOfLesson {
  IdTheme?: number | null;
  IdLesson?: number | null;
}

export interface PenToolControlProps {
  /** Receives the tool bar as soon as it is mounted. */
  childRef?(bar: PenToolControlRef): void;
  onClose?(): void;
  /** The viewer's state: `IsDoublePage` true means the portrait layout with one page at a time. */
  stateSC: { IsDoublePage?: boolean };
  /** Buttons switched off or on when the bar is mounted. */
  ShowHideBtns?: readonly { id: number; isOff: boolean }[];
  styleButton?: {
    width?: number;
    backgroundColor?: string;
    backgroundColorActive?: string;
    opacityNext?: number;
    opacityPrev?: number;
  };
  /** Landscape layout: the space kept free above the right column. */
  topMenuButton?: number;

  refPenContent?: PenToolRef | null;
  refLink?: Opened | null;
  refMenuPage?: ContentsMenuRef | null;
  refThumbnailContent?: { Show(page: number, orientation: number, isSinglePage?: boolean): void } | null;

  /** Activities and slides. The bar starts hidden and has previous, next, home and repeat. Without it the bar serves a book: always shown. */
  isMEVSlide?: boolean;
  dataMEV?: ActivityKey;

  /** Books: single pages whatever the layout, the single pages, the spreads. */
  IsSinglePage?: boolean;
  ListSinglePage?: readonly PageOfLesson[];
  dataPage?: readonly { p1?: PageOfLesson | null; p2?: PageOfLesson | null }[];
  ChangeDisplayPage?(): void;

  goBack?(): void;
  home?(): void;
  repeat?(): void;
  onPresNextPrev?(id: number): void;
  showDialogLink?(): void;
}

export interface PenToolControlRef {
  state: { isShow: boolean };
  Show(): void;
  /** Hides the bar and calls `onClose`. The drawing layer and its tool stay as they are. */
  Hide(): void;
  resetButtonActive(): void;
  resetData(): void;
  ShowBtn(id: number, isOff: boolean): void;
  SetPageCurrent(index: number): void;
  onPressFuncBtn(id: number, subId: number): void;
}
