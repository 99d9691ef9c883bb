/** Names of buttons that show only a picture, for those who have the screen read to them. English, Vietnamese. */
export const words = {
  chooseSeries: ['Choose a series', 'Chọn bộ sách'],
  showAll: ['Show all:', 'Xem tất cả:'],
  banner: ['Picture', 'Hình'],
} as const;
