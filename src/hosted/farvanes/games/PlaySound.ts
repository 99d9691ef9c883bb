import { playOnce } from '@/platform';
import click from './sounds/click.wav';
import correct from './sounds/correctfarvane.mp3';
import flip from './sounds/flip.mp3';
import goodJob from './sounds/goodjob.mp3';
import incorrect from './sounds/incorrectfarvane.mp3';
import ohNo from './sounds/ohno.mp3';
import pageFlip from './sounds/pageflip.wav';

/** Each plays once; none waits for another or stops it. */
export const PlaySound = {
  playCorrectSound: () => playOnce(correct),
  playIncorrectSound: () => playOnce(incorrect),
  playFlipSound: () => playOnce(flip),
  playClickSound: () => playOnce(click),
  playNextQuestion: () => playOnce(pageFlip),
};

/** How the result of a review sounds. */
export const resultSounds = { goodJob, ohNo };
