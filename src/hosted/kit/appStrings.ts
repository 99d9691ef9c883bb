/*
 * Holds fixed texts for hosted apps in two forms. `appStrings` is a plain table in English alone,
 * while the labels in `menu` are kept as pairs, from which `menuStrings` makes one flat table for
 * each language when the module loads. The addresses of the policy pages are the exception:
 * getters put them together from the settings at each reading.
 */
import { config } from '@/core';

/** Texts of courses and practice tests, which say them in English whatever the language is. */
export const appStrings = {
  common_message_error_not_know: 'An error occurred during processing',
  common_must_login: 'You must log in to use this function. Proceed to login?',
  message_error_network: 'Oops! No internet connection. Make sure your Wi-fi or cellular data is turned on. Then try again.',
  title_back_to_main: 'Back to main menu',
  question_back_to_main: 'Do you want to go back to the main menu?',
  message_back_to_main: 'Do you want to go back to the main menu? Your progress will not be saved.',
  common_item_purchase_success: 'Item purchased',
  common_message_yes: 'Yes',
  common_message_cancel: 'Cancel',
  common_message_warning: 'Warning!',
  home_guest: 'Guest',
  topic_title_popup_purchase_lesson: 'Unlock Lesson',
  topic_message_popup_purchase_lesson: 'Are your sure to unlock this lesson by',
  topic_title_popup_purchase_exam: 'Examination',
  topic_message_popup_purchase_exam: 'Are your sure to do this examination by',
  topic_list_unlock_topic_title: 'Unlock topic',
  topic_list_unlock_topic_description: 'Are you sure to unlock [Topic_name] topic by',
  lucky_wheel_confirm_apply_skin_title: 'Success!',
  lucky_wheel_confirm_apply_skin: 'Would you like to apply this skin?',
  lucky_wheel_confirm_apply_skin_button_success: 'OK',
  lucky_wheel_confirm_apply_skin_button_cancel: 'No',
  popup_game_result_title_passed: 'Level Completed',
  popup_game_result_title_not_pass: 'Level failed',
  popup_game_result_exam_title_passed: 'Exam Completed',
  popup_game_result_exam_title_not_pass: 'Good luck next time',
  popup_game_result_message: 'Total Reward',
  popup_game_result_exam_message_not_passed: "You've not finished the exam",
  popup_game_result_exam_message_my_lesson: 'Lesson completed',
  popup_game_result_button_submit: 'Continue',
  popup_game_result_button_go_to_tundal: 'Map',
  popup_game_result_button_retry: 'Retry',
  popup_game_result_button_replay: 'Replay',
  popup_game_result_button_next: 'Back',
  feedback_feature_title: 'Report this question?',
  feedback_feature_placeholder: 'Notice something wrong with this question? Please send us your feedback.',
  feedback_feature_result_title: 'Thanks for your support!',
  feedback_feature_message_success: 'Your report has been delivered.',
  add_lesson_success_title: 'Add lesson successfully',
  add_lesson_success_message: 'You can navigate to My Lesson page to review this question',
  invalid_input_type: 'Invalid input type',
  unreadable_picture: 'This picture can’t be read. Please choose another one.',
  unavailable_data: 'Unavailable data',
  genders: { 1: 'Male', 2: 'Female' },
  gendersInt: { Male: 1, Female: 2 },
  academy_title: 'Practice Test',
  academy_detail_title: 'Practice Test details',
  academy_detail_button_start_test: 'Take the test',
} as const;

/** Labels of their menus and profile screens. English, Vietnamese. */
const menu = {
  selectLanguage: ['Select Language', 'Chọn Ngôn Ngữ'],
  notification: ['Notification', 'Thông báo'],
  soundSettings: ['Sound Settings', 'Cài đặt âm thanh'],
  language: ['Language', 'Ngôn ngữ'],
  privacyPolicy: ['Privacy & Policy', 'Chính sách bảo mật'],
  rate: ['Rate for ORVO', 'Đánh giá'],
  logout: ['Logout', 'Đăng xuất'],
  ranking: ['Ranking', 'Xếp hạng'],
  diamondHistory: ['Diamond History', 'Lịch sử sử dụng kim cương'],
  settings: ['Settings', 'Cài đặt'],
  myProfile: ['My Profile', 'Cá nhân'],
  exploreEnglish: ['Explore English with Tundal games', 'Khám phá tiếng Anh cùng game Tundal'],
  itemShop: ['Items Shop', 'Cửa hàng'],
  buy: ['BUY', 'MUA'],
  cancel: ['CANCEL', 'HUỶ'],
  overallRankings: ['Overall Rankings', 'Bảng xếp hạng'],
  firstName: ['First Name', 'Họ'],
  lastName: ['Last Name', 'Tên'],
  phone: ['Phone', 'Số Điện Thoại'],
  gender: ['Gender', 'Giới Tính'],
  birthday: ['Birthday', 'Ngày Sinh'],
  email: ['Email', 'Email'],
  address: ['Address', 'Địa Chỉ'],
  shop: ['Shop', 'Cửa hàng'],
} as const;

/**
 * Picks one text of each pair by its place, 0 for English and 1 for Vietnamese:
 * `inLanguage(1).logout` is 'Đăng xuất'. The order within a pair therefore matters, and the
 * compiler can't notice two texts that are swapped. `Object.fromEntries` forgets which keys it was
 * given, so the cast brings them back for callers.
 */
const inLanguage = (index: 0 | 1) =>
  Object.fromEntries(Object.entries(menu).map(([key, texts]) => [key, texts[index]])) as Record<keyof typeof menu, string>;

/** Made when it is read: settings come after the first picture. */
const policyIn = (code: 'en' | 'vi') => `${config.makerSite ?? ''}/${code}/policy`;

/**
 * Both languages draw on the same `menu`, so a label added there appears in each. Spreading one of
 * these tables into another object would read its getter at once and keep the address as it was at
 * that moment.
 */
export const menuStrings = {
  en: {
    ...inLanguage(0),
    // The setting has no slash at its end because one is added here. While it isn't set, the
    // address is just "/en/policy", which a browser looks for on the page's own host.
    get privacyPolicyUrl() {
      return policyIn('en');
    },
  },
  vi: {
    ...inLanguage(1),
    // Has the same name as the English getter, so a screen can read the address without knowing
    // the language.
    get privacyPolicyUrl() {
      return policyIn('vi');
    },
  },
};

/**
 * Taken from the English table, but its labels are typed as plain strings, so the Vietnamese one
 * fits it too.
 */
export type MenuStrings = typeof menuStrings.en;
