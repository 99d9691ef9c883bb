/*
 * Holds the interface texts of two dictionaries as pairs of English and Vietnamese, and beside
 * them a set of single strings used for both languages. Each dictionary's table spreads the shared
 * pairs first and adds its own after them, so a key repeated below the spread would replace the
 * shared pair for that dictionary alone. The single strings are put together from literals, from
 * some of the course's strings and from the English half of one shared pair. All of it is built
 * once, when the module loads, and the order of the constants matters because later ones read
 * earlier ones.
 */
import { appStrings as courseStrings } from '@/hosted/kit';

/**
 * Position decides the language: index 0 is English, index 1 Vietnamese, and the compiler cannot
 * notice two texts that were swapped. English may be undefined but its place must be kept, as in
 * [undefined, 'Thêm']; Vietnamese is required. The tables are checked with satisfies instead of
 * being annotated with this type, so their exact keys stay known and a pair of two strings keeps a
 * plain string at index 0. Spaces and line breaks belong to a text: common_day begins with a
 * space, common_year does not.
 */
type Words = Record<string, [en: string | undefined, vi: string]>;

/** What both dictionaries say. English, Vietnamese. */
const shared = {
  common_text_cancel: ['Cancel', 'Huỷ'],
  common_text_save: ['Save', 'Lưu'],
  common_text_done: ['Done', 'Xong'],
  common_text_delete: ['Remove', 'Xoá'],
  common_text_rename: ['Rename', 'Đổi tên'],
  common_text_move: ['Move', 'Di chuyển'],
  common_day: [' day', ' ngày'],
  common_year: ['year', 'năm'],
  common_error: ['There are some errors. Please try again', 'Có lỗi xảy ra. Vui lòng thử lại'],
  menu_recent: ['Recent', 'Gần đây'],
  menu_search: ['Search', 'Tìm kiếm'],
  menu_setting: ['Settings', 'Cài đặt'],
  recent_title: ['Recent Search', 'Tìm kiếm gần đây'],
  favorite_title: ['Favorite', 'Yêu thích'],
  search_title: ['Search', 'Tìm kiếm'],
  extra_title: ['Extra', 'Thêm'],
  extra_title_ipa: ['Phonetic symbols', 'Bảng phiên âm quốc tế (IPA)'],
  extra_desc_ipa: [
    'The International Phonetic Alphabet (IPA) is an alphabetic system of phonetic notation based primarily on the Latin script.',
    'Bảng mẫu tự ngữ âm quốc tế là hệ thống mẫu tự ký hiệu phiên âm chủ yếu dựa trên hệ thống chữ viết Latin.',
  ],
  extra_title_irregular_verb: ['Irregular verbs', 'Bảng động từ bất quy tắc'],
  extra_desc_irregular_verb: [
    'A verb which does not form its simple past tense by adding -ed at the end is an irregular verb',
    'Động từ chia theo cách khác được gọi là động từ bất quy tắc.',
  ],
  extra_title_tab_vowel: ['Vowels', 'Nguyên âm'],
  extra_title_tab_consonant: ['Consonants', 'Phụ âm'],
  extra_title_infinitive: ['Infinitive', 'Nguyên mẫu'],
  extra_title_tab_past_tense: ['Past tense', 'Thì\nquá khứ'],
  extra_title_tab_past_participle: ['Past participle', 'Quá khứ phân từ'],
  setting_title: ['Settings', 'Cài đặt'],
  setting_sound: ['Sound', 'Âm thanh'],
  setting_text_size: ['Text size', 'Cỡ chữ'],
  setting_language: ['Language', 'Ngôn ngữ'],
  setting_policy: ['Privacy & Policy', 'Chính sách bảo mật'],
  setting_faq: ['F&Qs', 'F&Qs'],
  setting_share_app: ['Share app', 'Chia sẻ app'],
  setting_title_develop: ['Developed by', 'Phát triển bởi'],
  setting_select_language: ['Select Language', 'Chọn ngôn ngữ'],
  setting_lang_vi: ['Vietnamese', 'Tiếng Việt'],
  setting_lang_en: ['English (US/UK)', 'Tiếng Anh'],
  favorite_topic_empty_list: ['Your favorite list is empty', 'Danh sách yêu thích trống'],
  favorite_topic_topic_empty: ['This folder is empty.', 'Thư mục trống'],
  favorite_topic_sort_date_asc: ['Sorting by date (Ascending)', 'Sắp xếp ngày tạo (Tăng dần)'],
  favorite_topic_sort_date_desc: ['Sorting by date (Descending)', 'Sắp xếp ngày tạo (Giảm dần)'],
  favorite_topic_sort_name_asc: ['Sorting by name (Ascending)', 'Sắp xếp tên (Tăng dần)'],
  favorite_topic_sort_name_desc: ['Sorting by name (Descending)', 'Sắp xếp tên (Giảm dần)'],
  recent_list_empty_list: ['Your recent search is empty', 'Lịch sử tìm kiếm trống'],
  add_topic_popup_title: ['New Folder', 'Tạo thư mục'],
  add_topic_popup_place_holder_title: ['Title', 'Tên thư mục'],
  add_topic_popup_desc: ['Enter a name for this folder', 'Nhập tên của thư mục'],
  add_topic_popup_message_error: [
    'This topic has already existed. Please try another name',
    'Tên thư mục đã bị trùng, vui lòng thử với tên khác',
  ],
  add_favorite_word_title: ['Select destination', 'Chọn nơi lưu'],
  add_favorite_word_desc_select_folder: ['Or select folder', 'Hoặc chọn thư mục'],
  add_favorite_word_favorite_list: ['Favorite list', 'Danh sách yêu thích'],
  add_favorite_word_folder_name_empty: ['Please enter folder name', 'Vui lòng nhập tên thư mục'],
  add_favorite_word_create_new_folder: ['Create a new folder', 'Tạo thư mục mới'],
  search_word_key_empty: ["You haven't typed anything", 'Bạn không nhập từ tìm kiếm.'],
  search_word_list_empty: ["Sorry, we couldn't find any matches", 'Xin lỗi, chúng tôi không tìm được từ phù hợp.'],
  text_size_popup_title: ['Text size', 'Cỡ chữ'],
  text_size_popup_desc: [
    'App that support Dynamic Type will adjust to your preferred reading size below.',
    'Ứng dụng hỗ trợ tự động sẽ điều chỉnh theo kích thước đọc ưa thích của bạn bên dưới.',
  ],
  text_size_popup_instruction: ['Drag the slider below', 'Kéo thanh trượt bên dưới'],
  text_size_popup_text_instruction: ['Aa', 'Aa'],
  popup_update_app_title: ['Wordnook need an update', 'Wordnook cần cập nhật mới'],
  popup_update_app_desc: [
    'This version of the app is no longer supported. Please update to the latest version to use the application.',
    'Phiên bản hiện tại của ứng dụng không được hỗ trợ từ lâu. Vui lòng cập nhật phiên bản mới nhất để sử dụng.',
  ],
} satisfies Words;

/** Wordnook's texts. */
export const wordnookWords = {
  ...shared,
  menu_favorite: ['Favorite', 'Yêu thích'],
  menu_extra: ['Extra', 'Thêm'],
  setting_rate_us: ['Rate for us', 'Đánh giá ứng dụng'],
  favorite_topic_place_holder_search_topic: ['Type your word or folder name here', 'Nhập từ, tên thư mục cần tìm'],
  favorite_topic_place_holder_search_word: ['Type your word here', 'Nhập từ cần tìm'],
} satisfies Words;

/** Brel's texts. Its English tabs have neither favourites nor extras. */
export const brelWords = {
  ...shared,
  common_text_delete1: ['Delete', 'Xoá'],
  menu_favorite: [undefined, 'Yêu thích'],
  menu_collection: ['Collection', 'Sưu tập'],
  menu_extra: [undefined, 'Thêm'],
  menu_discovery: ['Appendixes', 'Phụ lục'],
  extra_title_writing_tubor: ['Writing tutor', 'Hướng dẫn cách viết'],
  extra_title_common_first_name: ['Common first names', 'Tên thông thường'],
  setting_rate_us: ['Rate app', 'Đánh giá ứng dụng'],
  favorite_topic_place_holder_search_topic: ['Type folder and word here', 'Nhập từ, tên thư mục cần tìm'],
  favorite_topic_place_holder_search_word: ['Type word here', 'Nhập từ cần tìm'],
  headword: ['Headwords', 'Từ đầu mục'],
  idiom: ['Idioms', 'Thành ngữ'],
  phrasal_verbs: ['Phrasal verbs', 'Cụm động từ'],
  example: ['Words in context', 'Từ trong ngữ cảnh'],
  saved_words: ['Saved Words', 'Các từ đã lưu'],
  important_words: ['Specialized Words', 'Từ chuyên ngành'],
  visual_vocabulary_builder: ['Visual Vocabulary', 'Từ điển hình ảnh'],
  no_saved_word: ['You have no saved word', 'Bạn chưa lưu từ nào'],
  easy_to_saved_word: ["It's easy to collect your words", 'Dễ dàng để lưu từ'],
  save_word_1: ['Search for a word', 'Tìm kiếm từ khoá'],
  save_word_2: ['Tap on the word to open the dictionary entry', 'Chọn từ để mở chi tiết'],
  save_word_3: ['Tap on the Add to your word icon', 'Chọn vào biểu tượng để thêm từ'],
  female_names: ['Female names', 'Tên nữ'],
  male_names: ['Male names', 'Tên nam'],
  help: ['Help', 'Trợ giúp'],
  origin: ['Origin', 'Nguồn gốc'],
  about: ['About', 'Giới thiệu'],
  words: ['words', 'từ'],
  word: ['word', 'từ'],
} satisfies Words;

/** A page around texts in HTML, which take the place of "%%content%%". */
const teamplate_web_view = `<!DOCTYPE html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
body { background: #f2faff; color: #343434; font-family: Montserrat, sans-serif; font-weight: normal; line-height: 1.2em }
h1, h2, h3, h4, h5, h6, p, ul, ol { margin-block: 0.4em }
p, ul, ol { font-size: 13px }
</style>
</head>
<body><div data-role="page" id="page">%%content%%<p><br></p></div></body>
</html>`;

/**
 * The import is renamed to courseStrings because this module declares an appStrings of its own.
 * These constants are entered below in shorthand, so each name here is also the key there, and
 * renaming one changes what readers of appStrings must ask for. They are picked by name rather
 * than spread, which keeps the other course strings out. They have to stand above appStrings: it
 * reads them while the module loads, and a const read before its declaration throws.
 */
const { common_message_error_not_know, common_must_login, message_error_network, title_back_to_main } = courseStrings;
/**
 * Only these three of the common_message texts for buttons and titles come from the course;
 * common_message_no is written out in the object. The values are read once and do not follow a
 * change of language. The same holds for common_message_folder_name_already, which takes index 0
 * of its pair and so is the English sentence even while the dictionary speaks Vietnamese. The page
 * template goes in with its mark unfilled, so whoever shows it has to put the content in first.
 * The closing as const makes the keys read-only for the compiler but does not freeze the object.
 */
const { common_message_yes, common_message_cancel, common_message_warning } = courseStrings;

/** What is the same in both languages. So far only the bullets of an entry are shown. */
export const appStrings = {
  common_shape_rectangle: '■ ',
  common_shape_circle: '●',
  common_shape_play: '‣',
  common_message_error_not_know,
  common_must_login,
  message_error_network,
  message_error_authen: 'Authentication token is no longer vaild. A new one is required.',
  message_back_to_main: 'Are your sure you want to go back to the Main Menu',
  title_back_to_main,
  common_message_yes,
  common_message_cancel,
  common_message_no: 'No',
  common_message_warning,
  common_text_empty: 'Nothing Available Now',
  common_message_folder_name_already: shared.add_topic_popup_message_error[0],
  teamplate_web_view,
} as const;
