import { stage } from '@/platform';
import type { ButtonPictureName } from './images';
import type { LayerOrientation, PenToolControlProps, PenToolRef, Tool } from './types';

/** The buttons of the tool bar. As an active id, 0 means that no button is active. */
export const PenToolButtons = {
  idBack: 0,
  idDrawing: 1,
  idGeometryDrawing: 2,
  idPageStyle: 3,
  idThumbnail: 4,
  idContent: 5,
  idLinking: 6,
  idContentRight: 7,
  idPrev: 8,
  idNext: 9,
  idPaint: 11,
  idPainthilight: 12,
  idClear: 13,
  idClearall: 14,
  idElipFull: 21,
  idReactFull: 22,
  idElipcircle: 23,
  idRectcircle: 24,
  // Undo and redo call the drawing layer themselves: nothing is told apart by these two.
  idUndo: 31,
  idRedo: 31,
  idRepeat: 40,
  idHome: 41,
  idClose: 99,
} as const;

/** All that there is to say of a tool: its name, what it is called for those who don't see it, its picture, its effect. */
interface ToolRecord {
  readonly id: number;
  readonly name: string;
  readonly label: readonly [english: string, vietnamese: string];
  readonly imgSrc: ButtonPictureName;
}

/** Works on the drawing layer. Bars and floating panel show the same. */
export interface SubTool extends ToolRecord {
  /** The picture's size as a part of the button's. */
  readonly imageRate?: number;
  /** What the layer draws with from then on. */
  readonly tool?: Tool;
  choose(layer: PenToolRef): void;
}

/** What a button of the bar finds when it is pressed. */
export interface PressedBar {
  readonly viewer: PenToolControlProps;
  readonly page: number;
  readonly orientation: LayerOrientation;
  toggleContents(): void;
}

export interface ToolButton extends ToolRecord {
  readonly isOff: boolean;
  /** A book's bar has no use for it until its viewer switches it on. */
  readonly isOffInBooks?: true;
  /** In the portrait layout. */
  readonly imgSrc1?: ButtonPictureName;
  readonly label1?: ToolRecord['label'];
  readonly isRotate?: boolean;
  readonly staysActive?: true;
  /** A group opens and shows these in its place. */
  readonly childfuncs?: readonly SubTool[];
  press?(bar: PressedBar): void;
}

export const drawingTools: readonly SubTool[] = [
  {
    id: 11,
    name: 'paint',
    label: ['Pen', 'Bút vẽ'],
    imgSrc: 'paint',
    imageRate: 0.77,
    tool: 'pen',
    choose: (layer) => layer.OnpressPaint(),
  },
  {
    id: 12,
    name: 'painthilight',
    label: ['Highlighter', 'Bút đánh dấu'],
    imgSrc: 'painthilight',
    imageRate: 0.75,
    tool: 'light',
    choose: (layer) => layer.OnpressPainthilight(),
  },
  {
    id: 13,
    name: 'clear',
    label: ['Eraser', 'Tẩy'],
    imgSrc: 'clear',
    imageRate: 0.63,
    tool: 'erase',
    choose: (layer) => layer.OnpressClear(),
  },
  {
    id: 14,
    name: 'clearall',
    label: ['Clear all', 'Xoá tất cả'],
    imgSrc: 'clearall',
    imageRate: 0.75,
    choose: (layer) => layer.OnpressClearall(),
  },
];

export const shapeTools: readonly SubTool[] = [
  {
    id: 21,
    name: 'elipFull',
    label: ['Ellipse', 'Hình bầu dục'],
    imgSrc: 'elipFull',
    tool: 'circle',
    choose: (layer) => layer.OnpressElipFull(),
  },
  {
    id: 22,
    name: 'reactFull',
    label: ['Rectangle', 'Hình chữ nhật'],
    imgSrc: 'reactFull',
    tool: 'squa',
    choose: (layer) => layer.OnpressReactFull(),
  },
  {
    id: 23,
    name: 'elipcircle',
    label: ['Round window', 'Khung tròn'],
    imgSrc: 'elipcircle',
    tool: 'circleTrans',
    choose: (layer) => layer.OnpressElipcircle(),
  },
  {
    id: 24,
    name: 'rectcircle',
    label: ['Square window', 'Khung vuông'],
    imgSrc: 'rectcircle',
    tool: 'squaTrans',
    choose: (layer) => layer.OnpressRectcircle(),
  },
];

/** The right-hand list. */
export const funcButtons: readonly ToolButton[] = [
  { id: 1, name: 'Drawing', label: ['Draw', 'Vẽ'], imgSrc: 'painttool', isOff: false, childfuncs: drawingTools },
  { id: 2, name: 'GeometryDrawing', label: ['Shapes', 'Hình khối'], imgSrc: 'star', isOff: false, childfuncs: shapeTools },
  {
    id: 3,
    name: 'PageStyle',
    label: ['Single pages', 'Xem từng trang'],
    imgSrc: 'verticlerotate',
    label1: ['Two pages', 'Xem hai trang'],
    imgSrc1: 'rotate',
    isOff: false,
    press: ({ viewer }) => viewer.ChangeDisplayPage?.(),
  },
  {
    id: 6,
    name: 'Link',
    label: ['Links', 'Liên kết'],
    imgSrc: 'link',
    isOff: false,
    isOffInBooks: true,
    press({ viewer: { refLink, showDialogLink, refPenContent, isMEVSlide } }) {
      if (refLink?.state.isShow) refLink.Hide();
      else if (refLink) showDialogLink?.();
      if (!isMEVSlide) refPenContent?.Hide();
    },
  },
  {
    id: 7,
    name: 'ContentRight',
    label: ['Contents', 'Mục lục'],
    imgSrc: 'menu',
    isOff: false,
    isOffInBooks: true,
    press: (bar) => bar.toggleContents(),
  },
  {
    id: 40,
    name: 'Repeat',
    label: ['Repeat', 'Làm lại bài'],
    imgSrc: 'repeat',
    isOff: false,
    isOffInBooks: true,
    staysActive: true,
    press: ({ viewer }) => viewer.repeat?.(),
  },
  {
    id: 41,
    name: 'Home',
    label: ['Home', 'Trang chủ'],
    imgSrc: 'home',
    isOff: false,
    isOffInBooks: true,
    staysActive: true,
    press: ({ viewer }) => viewer.home?.(),
  },
  {
    id: 8,
    name: 'PrevSlide',
    label: ['Previous', 'Bài trước'],
    imgSrc: 'nextprev',
    isOff: false,
    isOffInBooks: true,
    press: ({ viewer }) => viewer.onPresNextPrev?.(PenToolButtons.idPrev),
  },
  {
    id: 9,
    name: 'NextSlide',
    label: ['Next', 'Bài sau'],
    imgSrc: 'nextprev',
    isRotate: true,
    isOff: false,
    isOffInBooks: true,
    press: ({ viewer }) => viewer.onPresNextPrev?.(PenToolButtons.idNext),
  },
];

/** The left-hand list. */
export const funcButtons1: readonly ToolButton[] = [
  {
    id: 4,
    name: 'Thumbnail',
    label: ['Pages', 'Các trang'],
    imgSrc: 'thumnail',
    isOff: false,
    press({ viewer: { refThumbnailContent, refPenContent, IsSinglePage }, page, orientation }) {
      if (!refThumbnailContent) return;
      refThumbnailContent.Show(page, orientation, IsSinglePage);
      refPenContent?.Hide();
    },
  },
  {
    id: 5,
    name: 'Content',
    label: ['Contents', 'Mục lục'],
    imgSrc: 'menu',
    isOff: false,
    press: (bar) => bar.toggleContents(),
  },
];

/** Of both lists. The back button, as back and as close, stands in none. */
export const buttonOf = (id: number): ToolButton | undefined =>
  [...funcButtons, ...funcButtons1].find((button) => button.id === id);

export const supportedColor = [
  { id: 1, color: '#FFFFFF' },
  { id: 2, color: '#000000' },
  { id: 3, color: '#F4CC52' },
  { id: 4, color: '#EF9441' },
  { id: 5, color: '#E56233' },
  { id: 6, color: '#E8392D' },
  { id: 7, color: '#9C43A4' },
  { id: 8, color: '#6F53F2' },
  { id: 9, color: '#3268F2' },
  { id: 10, color: '#468C7E' },
  { id: 11, color: '#5BB15F' },
  { id: 12, color: '#9EDB60' },
] as const;

/** Eight thicknesses of a stroke, in units of the layer. */
export const sizePenValues: readonly number[] = [1, 2, 3, 4, 5, 6, 7, 8].map((step) => (step * stage.long) / 640);
