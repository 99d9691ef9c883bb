import type { Picture } from '../AppStore';
import audioIcon from './audioIcon.svg';
import back from './back.svg';
import bg from './bg.svg';
import cdromlogo from './cdromlogo.svg';
import pause from './pause.svg';
import play from './play.svg';
import playingstt from './playingstt.svg';
import playstt from './playstt.svg';
import prev from './prev.svg';
import repeat_all from './repeat_all.svg';
import repeat_one from './repeat_one.svg';
import search from './search.svg';
import shuffle from './shuffle.svg';

/** Pictures of all that plays sound. White ones stand on a dark ground, or take another colour by `TintedPicture`. */
export const AudioPlayerImages = {
  cdromlogo: { src: cdromlogo, width: 124, height: 156 },
  play: { src: play, width: 37, height: 36 },
  pause: { src: pause, width: 37, height: 36 },
  prev: { src: prev, width: 37, height: 40 },
  repeat_one: { src: repeat_one, width: 49, height: 44 },
  repeat_all: { src: repeat_all, width: 49, height: 44 },
  shuffle: { src: shuffle, width: 50, height: 50 },
  back: { src: back, width: 29, height: 51 },
  /** Before the track that is playing, and before the others. */
  playingstt: { src: playingstt, width: 43, height: 44 },
  playstt: { src: playstt, width: 32, height: 32 },
  bg: { src: bg, width: 1853, height: 859 },
  searchbtn: { src: search, width: 43, height: 43 },
  audioIcon: { src: audioIcon, width: 83, height: 79 },
} satisfies Record<string, Picture>;
