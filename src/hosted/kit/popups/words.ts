/*
 * Holds the popups' own texts in two languages and picks one by the app's current language.
 * `sayIn` does the picking and works anywhere; `useWords` wraps it for components. The language is
 * looked up at each call, so nothing here has to be rebuilt when it changes.
 */
import type { Foundation } from '../foundation';

/**
 * Each entry is English first, then Vietnamese. `sayIn` picks by position, index 1 for 'vi' and
 * index 0 for any other language, so the order must be kept.
 */
const words = {
  connectionLost: [
    'Oops! No internet connection. Make sure your Wi-fi or cellular data is turned on. Then try again.',
    'Oops! Không có mạng. Hãy chắc rằng bạn đã bật Wi-Fi hoặc dữ liệu di động và thử lại.',
  ],
  tryAgain: ['Try again', 'Thử lại'],
  close: ['Close', 'Đóng'],
  ok: ['OK', 'OK'],
  cancel: ['Cancel', 'Huỷ'],
  date: ['Date', 'Ngày'],
  warning: ['Warning!', 'Cảnh báo!'],
  error: ['Error!', 'Lỗi!'],
  success: ['Success!', 'Thành công!'],
  mustLogin: [
    'You must log in to use this function. Proceed to login?',
    'Bạn cần đăng nhập để dùng chức năng này. Đăng nhập ngay?',
  ],
  thanks: ['Thanks for your support!', 'Cảm ơn bạn đã góp ý!'],
  reported: ['Your report has been delivered.', 'Góp ý của bạn đã được gửi.'],
  lessonAdded: ['Add lesson successfully', 'Đã thêm bài học'],
  lessonPlace: [
    'You can navigate to My Lesson page to review this question',
    'Bạn có thể xem lại câu hỏi này ở trang Bài học của tôi',
  ],
  updateTitle: ['This app needs an update', 'Ứng dụng cần cập nhật mới'],
  updateText: [
    'This version of the app is no longer supported. Please update to the latest version to use the application.',
    'Phiên bản hiện tại của ứng dụng không được hỗ trợ từ lâu. Vui lòng cập nhật phiên bản mới nhất để sử dụng.',
  ],
} as const;

/**
 * Follows the table: a new entry is a valid word at once, and a misspelt one doesn't compile.
 */
export type Word = keyof typeof words;

/** In the app's own language, whatever the host's is. */
export const sayIn = ({ I18n }: Pick<Foundation, 'I18n'>, word: Word): string => words[word][I18n.language === 'vi' ? 1 : 0];

export function useWords({ I18n }: Pick<Foundation, 'I18n'>): (word: Word) => string {
  // A hook whose result isn't needed here; it ties `useWords` to the rules of hooks, so call it
  // unconditionally while drawing.
  I18n.useTexts();
  return (word) => sayIn({ I18n }, word);
}
