/**
 * Texts of the players and popups, each a pair with English first and Vietnamese second, so that
 * the current language serves as the index.
 */
export const words = {
  noAnswerKey: ['The answer key could not be loaded. Please try again!', 'Không tải được đáp án. Vui lòng thử lại!'],
  noSound: ['The sound could not be loaded. Please try again!', 'Không tải được âm thanh. Vui lòng thử lại!'],
  position: ['Position', 'Vị trí'],
  back: ['Back 10 seconds', 'Lùi 10 giây'],
  forward: ['Forward 10 seconds', 'Tiến 10 giây'],
  play: ['Play', 'Phát'],
  pause: ['Pause', 'Tạm dừng'],
  stop: ['Stop', 'Dừng'],
  openOutside: ['Open in the browser', 'Mở bằng trình duyệt'],
} as const;
