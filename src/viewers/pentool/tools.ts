import { stage } from '@/platform';
import type { ButtonPictureName } from './images';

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

export interface SubTool {
  readonly id: number;
  readonly name: string;
  readonly imgSrc: ButtonPictureName;
  /** The picture's size as a part of the button's. */
  readonly imageRate?: number;
}

export interface ToolButton {
  readonly id: number;
  readonly name: string;
  readonly imgSrc: ButtonPictureName;
  /** The picture in the portrait layout. */
  readonly imgSrc1?: ButtonPictureName;
  readonly isOff: boolean;
  readonly isRotate?: boolean;
  readonly childfuncs?: readonly SubTool[];
}

/** The right-hand list. */
export const funcButtons: readonly ToolButton[] = [
  {
    id: 1,
    name: 'Drawing',
    imgSrc: 'painttool',
    isOff: false,
    childfuncs: [
      { id: 11, name: 'paint', imgSrc: 'paint', imageRate: 0.77 },
      { id: 12, name: 'painthilight', imgSrc: 'painthilight', imageRate: 0.75 },
      { id: 13, name: 'clear', imgSrc: 'clear', imageRate: 0.63 },
      { id: 14, name: 'clearall', imgSrc: 'clearall', imageRate: 0.75 },
    ],
  },
  {
    id: 2,
    name: 'GeometryDrawing',
    imgSrc: 'star',
    isOff: false,
    childfuncs: [
      { id: 21, name: 'elipFull', imgSrc: 'elipFull' },
      { id: 22, name: 'reactFull', imgSrc: 'reactFull' },
      { id: 23, name: 'elipcircle', imgSrc: 'elipcircle' },
      { id: 24, name: 'rectcircle', imgSrc: 'rectcircle' },
    ],
  },
  { id: 3, name: 'PageStyle', imgSrc: 'verticlerotate', imgSrc1: 'rotate', isOff: false },
  { id: 6, name: 'Link', imgSrc: 'link', isOff: false },
  { id: 7, name: 'ContentRight', imgSrc: 'menu', isOff: false },
  { id: 40, name: 'Repeat', imgSrc: 'repeat', isOff: false },
  { id: 41, name: 'Home', imgSrc: 'home', isOff: false },
  { id: 8, name: 'PrevSlide', imgSrc: 'nextprev', isOff: false },
  { id: 9, name: 'NextSlide', imgSrc: 'nextprev', isOff: false, isRotate: true },
];

/** The left-hand list. */
export const funcButtons1: readonly ToolButton[] = [
  { id: 4, name: 'Thumbnail', imgSrc: 'thumnail', isOff: false },
  { id: 5, name: 'Content', imgSrc: 'menu', isOff: false },
];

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
