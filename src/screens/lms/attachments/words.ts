/** Names of buttons that show only a sign. English, Vietnamese. */
export const words = {
  play: ['Play', 'Phát'],
  pause: ['Pause', 'Tạm dừng'],
  position: ['Position', 'Vị trí phát'],
  fullScreen: ['Full screen', 'Toàn màn hình'],
} as const;
