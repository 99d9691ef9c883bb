/*
 * Sets up the hosted app with its texts and its manners, and hands out the object through which
 * the screens navigate and translate. Screens import it from here, so it must not import them.
 */
import { dictionaryManners, makeHostedApp } from '@/hosted/kit';

/** English, Vietnamese. The app speaks English on every device. */
const words = {
  haveAProblemWhenDownloadData: [
    'Have a problem when download data. Please check your network and try again !!!?',
    'Có lỗi khi tải dữ liệu. Vui lòng kiểm tra kết nối của bạn và thử lại !!!?',
  ],
  pleaseCheckYourNetwork: ['Please check your network and try again !!!?', 'Vui lòng kiểm tra kết nối của bạn và thử lại !!!?'],
  cancel: ['Cancel', 'Hủy'],
  try: ['Try', 'Thử lại'],
  pleaseWait: ['Please wait', 'Vui lòng đợi'],
  aboutUs: ['About us', 'Về chúng tôi'],
  dictionary: ['Dictionary', 'Từ điển'],
  game: ['Games', 'Trò chơi'],
  leave: ['Back', 'Quay lại'],
  music: ['Music', 'Âm nhạc'],
  home: ['Home', 'Trang chủ'],
  help: ['Help', 'Trợ giúp'],
} as const;

/**
 * It has no slices of its own: what lasts is kept in the database and the key-value store.
 */
export const glimra = makeHostedApp({
  name: 'glimra',
  manners: { ...dictionaryManners, transition: 'rise' },
  slices: {},
  texts: { words, fallback: 'en' },
});

/**
 * Takes a key of words, such as t('game').
 */
export const { t } = glimra.I18n;
