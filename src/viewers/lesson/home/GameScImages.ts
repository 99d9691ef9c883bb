import { config } from '@/core';
import glue from '@/img/GameSc/glue.svg';
import lessonDome from '@/img/GameSc/lessonDome.svg';
import lic1 from '@/img/GameSc/lic1.svg';
import lic2 from '@/img/GameSc/lic2.svg';
import lic3 from '@/img/GameSc/lic3.svg';
import lic4 from '@/img/GameSc/lic4.svg';
import lic5 from '@/img/GameSc/lic5.svg';
import lic6 from '@/img/GameSc/lic6.svg';
import lic7 from '@/img/GameSc/lic7.svg';
import lic8 from '@/img/GameSc/lic8.svg';
import lic9 from '@/img/GameSc/lic9.svg';
import lic10 from '@/img/GameSc/lic10.svg';
import paintDropsBg from '@/img/GameSc/paintDropsBg.svg';
import twinklebg from '@/img/GameSc/twinklebg.svg';

const remote = (name: string) => `${config.BaseUrlVerizizAzirivApi}Content/images/Mobile/${name}.png`;

/** Pictures of the home and its tabs: those of the video lessons come from the server. */
export const GameScImages = {
  twinklebg,
  paintDropsBg,
  glue,
  lessonDome,
  /** Pictures of the lessons of a content app, by their place in the list. */
  lessons: [lic1, lic2, lic3, lic4, lic5, lic6, lic7, lic8, lic9, lic10],
  pelorinbg: remote('pelorinbg'),
  studybg: remote('studybgNone'),
  themebg: remote('themebg'),
  themebgBound: remote('themebgBound'),
  themeLbg: remote('themeLbg'),
  icTopNumber: remote('icTopNumber'),
  tape: remote('tape'),
  lineProcess: remote('lineProcess'),
  fiveLine: remote('fiveLine'),
  iconPin: remote('iconPin'),
  iconPinTheme: remote('iconPinTheme'),
  iconPinRing: remote('iconPinRing'),
};

/** For `style`: makes a picture known to a style sheet as `--picture`. */
export const picture = (address: string) => ({ '--picture': `url("${address}")` }) as React.CSSProperties;
