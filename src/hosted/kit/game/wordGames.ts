/*
 * Computes layout, progress and correctness for word games in which words or characters are put
 * into places. The grammar functions share one convention: `position` is -1 until a word is
 * placed, so counting and checking both rest on it. Anything that isn't a list is taken as no
 * answers instead of failing. Style functions come from a factory that closes over a device's
 * answers, and one set for the 'fitted' device is built as soon as the module is loaded.
 */
import type { CSSProperties } from 'react';
import { type DeviceUtils, LayoutConstants, makeDeviceUtils } from '../sizes';
import { SoundManager } from '../sounds';

export const MAX_WORD_SUGGESTION_IN_ROW = 6;
export const NUMBER_OF_RANDOM_WORD_SUGGESTION = 2;
export const MAX_WORD_ANSWER_EASY = 8;
export const MAX_ANSWER_WORD_LENGTH = 12;
export const TOTAL_IMAGE_HIDDEN_VOCAB = 4;
/** Milliseconds. */
export const TIME_DELAY_USER_PRESS = 700;
export const SCORE_FACTOR = 10;

/** A word of a sentence; −1 while it has no place in it. */
export interface PlacedWord {
  position: number;
  text: string;
}

/** Loads the sounds of the games before they are needed. */
export function initSound(): void {
  const { Click, Hint, Wrong, Correct, Skip } = SoundManager.SoundTypes.GameSkills;
  for (const sound of [Click, Hint, Wrong, Correct, Skip]) SoundManager.initalSound(sound);
}

/**
 * Scales in proportion to the screen's height: at 736 a size stays as it is, at 368 a size of 100
 * becomes 50.
 */
export const getSizeElement = (size: number): number => (size / 736) * LayoutConstants.dimensions.height;

/**
 * Position 0 is a place and counts. The button's fill builds on this number: 3 placed of 4 at a
 * width of 200 fill 150, and a total of 0 fills nothing, which avoids dividing by zero.
 */
export const getTotalAnswerGrammar = (words: unknown): number =>
  Array.isArray(words) ? words.filter(({ position }: PlacedWord) => position !== -1).length : 0;

/** The part of the button's width that the placed answers fill. */
export const getPercentButtonSubmitGrammar = (total: number, words: unknown, width: number): number =>
  total && Array.isArray(words) ? (width * getTotalAnswerGrammar(words)) / total : 0;

/**
 * Puts the highest position first, so unplaced words, at -1, end up behind all placed ones.
 */
const fromLast = (a: PlacedWord, b: PlacedWord) => b.position - a.position;

export function getIndexWrongGrammar(given: unknown, correct: unknown, mode?: 'number'): number;
export function getIndexWrongGrammar(given: unknown, correct: unknown, mode: string): number | number[];
/** Which answers are wrong, in the order of the right ones from the last to the first: the last of them, or all. */
export function getIndexWrongGrammar(given: unknown, correct: unknown, mode = 'number'): number | number[] {
  const isNumber = mode === 'number';
  if (!Array.isArray(given) || !Array.isArray(correct)) return isNumber ? -1 : [];
  const answers: PlacedWord[] = given;
  // The caller's list too: its indexes are what is answered.
  const right: PlacedWord[] = correct.sort(fromLast);
  // Only places 0 and 1 are compared, and -1 means that no mistake was found. With 'a' at 0 and
  // 'b' at 1 as the right words, the sorted list is b, a; answers c at 0 and b at 1 give index 1,
  // which is 'a'. Filtering first makes a copy, so the given list keeps its order.
  if (isNumber) {
    return answers
      .filter(({ position }) => position === 0 || position === 1)
      .sort(fromLast)
      .findLastIndex(({ text }, index) => text !== right[index]?.text);
  }
  return right.flatMap(({ position, text }, index) => {
    // Both sides go through `Number`, so a position kept as text still matches.
    const here = answers.filter((answer) => Number(answer.position) === Number(position));
    const found = here.findIndex((answer) => answer.text === text);
    // An index comes once for each answer at that place before the right one, or for all of them
    // if the right one isn't there. A place without answers adds nothing. Swapping the two words
    // of a pair gives [0, 1].
    return (found < 0 ? here : here.slice(0, found)).map(() => index);
  });
}

/**
 * Three steps: with y = 100, up to 5 give 82, 6 to 8 give 104, and from 9 on it stays 100.
 */
export function getTranslateYS8(count: number, y: number): number {
  if (count < 6) return y - 18;
  return count < 9 ? y + 4 : y;
}

/** The text's characters in rows. */
export function setCharactersInLines(text: string, lineLength: number): string[][] {
  // Zero and NaN become 1 and negative lengths are raised to it, so the division below never has a
  // zero divisor. 2.7 counts as 2.
  const length = Math.max(1, Math.floor(lineLength) || 1);
  // Spreading splits by code points, so a character made of two UTF-16 units isn't torn apart.
  // 'HELLO' in rows of 2 gives HE, LL and O.
  const characters = [...text];
  return Array.from({ length: Math.ceil(characters.length / length) }, (_, row) =>
    characters.slice(row * length, (row + 1) * length),
  );
}

export const checkEmptyCharacter = (characters: readonly string[]): boolean => characters.includes('');

/** Sizes that differ between devices. */
export function makeWordGameStyles(device: DeviceUtils) {
  const isSmall = device.isDeviceAndroidSmall();
  const isNotched = device.isIphoneX() && !device.isIphonePlus();

  function marginAbove(isMore: boolean, isLong: boolean): number {
    // Many tiles take precedence over a long answer: `isLong` is looked at only when `isMore` is
    // false.
    if (isMore) return device.isIOS() && isNotched ? 10 : 20;
    if (isLong) return 0;
    return device.isDeviceBigger6inch() ? 30 : 40;
  }
  function marginLeft(isMore: boolean): number {
    if (!isMore) return 10;
    return device.isIOS() || device.isDeviceS8() ? 20 : 25;
  }

  return {
    /** The control buttons of the grammar game. */
    getStyleLayoutGrammar: () => ({
      container: { marginTop: 10, height: isSmall ? 30 : 40 },
      content: isSmall ? { height: 27 } : {},
      iconLeft: isSmall ? { width: 20, height: 23 } : {},
      title: isSmall ? { fontSize: 14 } : {},
    }),

    getButtonShuffleStyle: (): CSSProperties => ({
      position: 'absolute',
      right: device.isOnlyIphoneX() ? 10 : 20,
      bottom: isNotched || device.isDeviceBigger6inch() ? 50 : 40,
      zIndex: 1002,
    }),

    /** The tiles to choose from. */
    getStyleAnswerContainerChoose(count: number, length: number): CSSProperties {
      // Six tiles are still centred; from the seventh on they start at the left, with the margins
      // for many tiles.
      const isMore = count > MAX_WORD_SUGGESTION_IN_ROW;
      const isNarrow = device.isAndroid() && (device.detachAndroidPhone() === 'Pixel 3' || device.isDeviceBigger6inch());
      return {
        position: 'absolute',
        bottom: 0,
        zIndex: 90,
        display: 'flex',
        flexWrap: 'wrap',
        justifyContent: isMore ? 'flex-start' : 'center',
        height: 130,
        width: isNarrow ? '75%' : '80%',
        marginTop: marginAbove(isMore, length > MAX_WORD_ANSWER_EASY),
        marginLeft: marginLeft(isMore),
      };
    },

    getStyleAnswerContainer: (): CSSProperties | undefined => (isSmall ? { height: 50 } : undefined),
  };
}

/**
 * The functions use no `this`, so they can be taken out of the object and called on their own.
 */
export const { getStyleLayoutGrammar, getButtonShuffleStyle, getStyleAnswerContainerChoose, getStyleAnswerContainer } =
  makeWordGameStyles(makeDeviceUtils('fitted'));
