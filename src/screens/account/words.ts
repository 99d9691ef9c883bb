/** Texts of these pages alone. English, Vietnamese. */
export const words = {
  choosePicture: ['Choose a new picture', 'Chọn ảnh mới'],
  losesResults: [
    (count: number) => `${count} ${count === 1 ? 'result hasn’t' : 'results haven’t'} reached the server yet and would be lost.`,
    (count: number) => `${count} kết quả chưa đến được máy chủ và sẽ bị mất.`,
  ],
} as const;
