/** Names of buttons for those who have the screen read to them, and the titles of results. English, Vietnamese. */
export const words = {
  back: ['Back', 'Quay lại'],
  close: ['Close', 'Đóng'],
  home: ['Home', 'Trang chủ'],
  menu: ['Tools', 'Công cụ'],
  next: ['Next', 'Tiếp theo'],
  pause: ['Pause', 'Tạm dừng'],
  previous: ['Previous', 'Trước đó'],
  replay: ['Play again', 'Chơi lại'],
  result: ['Your result', 'Kết quả của bạn'],
  stars: ['stars', 'sao'],
} as const;
