/**
 * Button texts as pairs, with English at index 0 and Vietnamese at index 1.
 */
export const words = {
  tools: ['Tools', 'Công cụ'],
  undo: ['Undo', 'Hoàn tác'],
  redo: ['Redo', 'Làm lại'],
  back: ['Back', 'Quay lại'],
  close: ['Close the tool', 'Đóng công cụ'],
  size: ['Size', 'Cỡ nét'],
  color: ['Color', 'Màu'],
  opacity: ['Opacity', 'Độ đậm'],
} as const;
