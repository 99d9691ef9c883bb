/** Texts of these pages alone. English, Vietnamese. */
export const words = {
  choosePicture: ['Choose a new picture', 'Chọn ảnh mới'],
  needsNewCode: [
    'You are not signed in yet. Please ask for a new code to sign in.',
    'Bạn chưa đăng nhập. Vui lòng lấy mã xác minh mới để đăng nhập.',
  ],
  losesResults: [
    (count: number) =>
      `${count} ${count === 1 ? 'result hasn’t' : 'results haven’t'} been sent yet and will be lost if you log out now.`,
    (count: number) => `Còn ${count} kết quả chưa gửi được và sẽ bị mất nếu bạn đăng xuất bây giờ.`,
  ],
} as const;
