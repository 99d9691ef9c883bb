import background from './images/background.svg';
import bg_primary_button from './images/bg_primary_button.svg';
import bg_welcome from './images/bg_welcome.svg';
import ic_help from './images/ic_help.svg';
import ic_hide_sound from './images/ic_hide_sound.svg';
import ic_home from './images/ic_home.svg';
import ic_prev from './images/ic_prev.svg';
import ic_sound from './images/ic_sound.svg';
import img_about_us from './images/img_about_us.svg';
import img_bg_game_2 from './images/img_bg_game_2.svg';
import img_bg_home from './images/img_bg_home.svg';
import img_book from './images/img_book.svg';
import img_dictionary_2 from './images/img_dictionary_2.svg';
import img_game from './images/img_game.svg';
import img_having_great from './images/img_having_great.svg';
import img_help from './images/img_help.svg';
import img_title_dictionary from './images/img_title_dictionary.svg';
import logo from './images/logo.svg';
import logo_book from './images/logo_book.svg';

/** Drawn by `sandbox/media/makeGlimra.ts`. */
export const images = {
  background,
  logo_book,
  bg_welcome,
  logo,
  bg_primary_button,
  img_having_great,
  img_bg_home,
  img_book,
  img_game,
  ic_prev,
  ic_sound,
  ic_hide_sound,
  ic_home,
  ic_help,
  img_bg_game_2,
  img_dictionary_2,
  img_title_dictionary,
  img_about_us,
  img_help,
};
