import { UIStrings } from '@/core';

/** Names of buttons for those who have the screen read to them, and the titles of results. English, Vietnamese. */
export const words = {
  back: UIStrings.Back,
  close: UIStrings.Close,
  film: ['Film', 'Phim'],
  home: UIStrings.Home,
  next: ['Next', 'Tiếp theo'],
  pause: ['Pause', 'Tạm dừng'],
  previous: ['Previous', 'Trước đó'],
  replay: ['Play again', 'Chơi lại'],
  result: ['Your result', 'Kết quả của bạn'],
  stars: UIStrings.stars,
} as const;
