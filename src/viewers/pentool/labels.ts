/*
 * Gives buttons their spoken names in the current language. The table is a `Record` over the
 * picture names and a few extra controls, so a new button picture doesn't compile until it has a
 * label.
 */
import { AppGlobals } from '@/core';
import type { ButtonPictureName } from './images';

/**
 * The added names have no picture under their own key; `nextprev` is labelled as the previous
 * button, so next needs its own entry.
 */
type Control = ButtonPictureName | 'nextslide' | 'size' | 'color' | 'opacity';

/** What the buttons are called for those who don't see their pictures. */
const labels: Record<Control, readonly [english: string, vietnamese: string]> = {
  painttool: ['Draw', 'Vẽ'],
  paint: ['Pen', 'Bút vẽ'],
  painthilight: ['Highlighter', 'Bút đánh dấu'],
  clear: ['Eraser', 'Tẩy'],
  clearall: ['Clear all', 'Xoá tất cả'],
  star: ['Shapes', 'Hình khối'],
  elipFull: ['Ellipse', 'Hình bầu dục'],
  reactFull: ['Rectangle', 'Hình chữ nhật'],
  elipcircle: ['Round window', 'Khung tròn'],
  rectcircle: ['Square window', 'Khung vuông'],
  undo: ['Undo', 'Hoàn tác'],
  redo: ['Redo', 'Làm lại'],
  verticlerotate: ['Single pages', 'Xem từng trang'],
  rotate: ['Two pages', 'Xem hai trang'],
  thumnail: ['Pages', 'Các trang'],
  menu: ['Contents', 'Mục lục'],
  link: ['Links', 'Liên kết'],
  repeat: ['Repeat', 'Làm lại bài'],
  home: ['Home', 'Trang chủ'],
  nextprev: ['Previous', 'Bài trước'],
  nextslide: ['Next', 'Bài sau'],
  back: ['Back', 'Quay lại'],
  close: ['Close the tool', 'Đóng công cụ'],
  size: ['Size', 'Cỡ nét'],
  color: ['Color', 'Màu'],
  opacity: ['Opacity', 'Độ đậm'],
};

/**
 * The language is the index into the pair, 0 English and 1 Vietnamese, read at each call.
 */
export const labelOf = (control: Control): string => labels[control][AppGlobals.Language];
