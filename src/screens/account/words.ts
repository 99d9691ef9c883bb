/** Texts of these pages alone. English, Vietnamese. */
export const words = {
  choosePicture: ['Choose a new picture', 'Chọn ảnh mới'],
} as const;
