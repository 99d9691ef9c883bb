/**
 * Holds the player's texts as pairs, English first and Vietnamese second; a new entry must keep
 * that order.
 */
export const words = {
  noSound: ['This track could not be loaded. Please try again!', 'Không tải được bài này. Vui lòng thử lại!'],
  position: ['Position', 'Vị trí'],
  previous: ['Previous track', 'Bài trước'],
  next: ['Next track', 'Bài tiếp theo'],
  list: ['Repeat the list', 'Lặp lại danh sách'],
  shuffle: ['Shuffle', 'Phát ngẫu nhiên'],
  one: ['Repeat one track', 'Lặp lại một bài'],
} as const;
