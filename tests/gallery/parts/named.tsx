/*
 * Opens the popups of the game by name, each from its own button and with sample data. The data
 * travels as a JSON string through PopupManager, and what a popup answers is written into one
 * output below the buttons. Other buttons take different ways in: the check-in days read the store
 * first, one popup is opened by pushing its route, and one through the function for the end of a
 * game.
 */
import { useState } from 'react';
import type { CoinChange } from '@/hosted/course';
import { apps } from '../apps';
import castle from '../pictures/castle.svg';
import hills from '../pictures/hills.svg';

export const title = 'Popups of a game';
export const only = 'Game';

/**
 * Taken from the apps when the module loads, so the Game app must exist by then.
 */
const { Game } = apps;
const { PopupManager, OrvoRootNavigation } = Game;

/**
 * One answer for each of four activity types, and each type has fields of its own: plain text, a
 * list of words, a sentence with gaps, or pictures. The sentence has two %s, and its two answers
 * carry the positions 0 and 1.
 */
const answers = [
  { activityType: 1, isCorrect: true, answer: 'lighthouse' },
  { activityType: 2, isCorrect: false, data: [{ text: 'cat' }, { text: 'dog' }, { text: 'hen' }] },
  {
    activityType: 4,
    isCorrect: true,
    instruction: 'The boat %s in the harbour %s the storm.',
    answerOfUser: [],
    answers: [
      { position: 0, text: 'stayed' },
      { position: 1, text: 'during' },
    ],
  },
  { activityType: 3, isCorrect: true, answers: [{ image: castle, answer: 'castle' }] },
];
// Servers write null for what is missing.
const grammar = [null, { activityType: 6, isCorrect: true, answers: [null, { left: 'She', right: 'has gone home.' }] }];
/**
 * Handed as a whole to the upgrade popup. The pictures are imported modules, so they must be
 * something JSON can carry, such as an address.
 */
const building = {
  type: 'castle',
  title: 'Castle',
  image: castle,
  imageBackground: hills,
  currentLevel: 3,
  point: 1500,
  diamond: 20,
};
/**
 * 21 spins worth 50, 100 and so on up to 1050, with the types going round 1, 2, 3. The last one
 * has index 20 and so type 20 % 3 + 1 = 3.
 */
const spins = Array.from({ length: 21 }, (_, spin) => ({ value: (spin + 1) * 50, type: (spin % 3) + 1 }));
/**
 * The rows below spread this and then override single fields, so the order inside those objects
 * matters. Where point is set to undefined, JSON.stringify drops it and the popup gets no point at
 * all.
 */
const game = { point: 120, diamond: 5, answers };

/** Each popup with what it is handed. */
const popups: readonly [caption: string, popupName: string, data: object][] = [
  ['Gold medal', 'GameResult', { ...game, type: 'TYPE_SKILL', score: 10 }],
  ['Silver medal', 'GameResult', { ...game, type: 'GRAMMAR', score: 9.5, answers: grammar, colorStickerIndex: '#8a3fb8' }],
  ['Bronze medal', 'GameResult', { ...game, type: 3, score: 5, point: undefined }],
  ['Game failed', 'GameResult', { ...game, type: 2, score: 4.9 }],
  ['Exam passed', 'GameResult', { ...game, type: 'TYPE_EXAM', score: 5 }],
  ['Exam failed', 'GameResult', { ...game, type: 'TYPE_EXAM', score: 4 }],
  ['Own lesson', 'GameResult', { ...game, type: 'TYPE_MY_LESSON', score: 7 }],
  ['Matching passed', 'GameResult', { ...game, type: 'TYPE_MATCHING', score: 7 }],
  ['Matching failed', 'GameResult', { ...game, type: 'TYPE_MATCHING', score: 1 }],
  ['Score of a win', 'CourseGameResult', { scoreText: '9/10', point: 90, isPassed: true }],
  ['Score of a defeat', 'CourseGameResult', { scoreText: '3/10', isPassed: false }],
  ['One spin', 'SpinWheelResultPopup', { type: 'spinning', amount: 1, coinWon: 1500, unit: 1, blurType: 'dark' }],
  ['Spin without luck', 'SpinWheelResultPopup', { type: 'spinning', amount: 0, coinWon: 50, unit: 2 }],
  ['Many spins', 'SpinWheelResultPopup', { type: 'auto', result: spins }],
  ['Upgrade', 'ConfirmUpgradeLevelMyWorld', building],
  ['Menu', 'MoreOption', {}],
];

/** The server gives the reward, once a day; the web client tells why not. */
const claim = () =>
  Game.claimReward?.().then(
    (balances) => Game.actions.auth.updateCoin('assign', balances as CoinChange, () => {}),
    () => {},
  );

/**
 * The number counts from 0 while the captions count from 1, so the button Day 1 passes 0.
 */
const showDays = (currentDateNumber: number) => {
  // Read at the press and not subscribed to, so the popup gets the check-in state of that moment
  // and does not follow later changes by itself.
  const { threeDayCheckIn } = Game.store.getState().home;
  // The claim goes along as the callback of the popup. When it succeeds, the balances it brings
  // are assigned to the player's coins; when it fails, the rejection is swallowed here and the
  // coins stay as they are.
  PopupManager.showEmptyPopup(
    'ThreeDaysCheckin',
    JSON.stringify({ currentDateNumber, threeDayCheckingInfo: threeDayCheckIn }),
    claim,
  );
};

export function Part() {
  // Holds the last answer alone; a new one replaces it.
  const [told, tell] = useState('');
  // Popup names repeat in the list, so the caption is the React key and has to be unique. The
  // parts of an answer are joined by blanks: a popup called Menu that answers with 'sound' and 2
  // shows as Menu: sound 2.
  return (
    <>
      <output>{told}</output>
      {popups.map(([caption, popupName, data]) => (
        <button
          key={caption}
          type="button"
          onClick={() =>
            PopupManager.showEmptyPopup(popupName, JSON.stringify(data), (...answer) => tell(`${caption}: ${answer.join(' ')}`))
          }
        >
          {caption}
        </button>
      ))}
      {[0, 1, 2].map((day) => (
        <button key={day} type="button" onClick={() => showDays(day)}>
          Day {day + 1}
        </button>
      ))}
      <button type="button" onClick={() => PopupManager.showEmptyPopup('Nobody', '{}', undefined, false)}>
        Unknown name
      </button>
      <button type="button" onClick={() => PopupManager.showPopupCommingSoon('Shopping')}>
        Coming soon
      </button>
      <button type="button" onClick={() => tell(`Book store: ${Game.isAvailableFeature?.('Book_Store')}`)}>
        Book store
      </button>
      <button
        type="button"
        onClick={() => {
          // Stringified by itself and then once more within the parameters of the route, so
          // popupData is still a string after the first parse, just as showEmptyPopup takes it
          // above.
          const popupData = JSON.stringify({ title: 'By its route' });
          OrvoRootNavigation.push('EmptyPopupLayer', JSON.stringify({ popupName: 'CommingSoon', popupData }));
        }}
      >
        Opened by a route
      </button>
      <button
        type="button"
        onClick={() =>
          Game.showPopupResultGame?.({
            type: 'TYPE_SKILL',
            scoreQuestionCorrect: 3,
            totalPointUserReceive: 10,
            answersOfUser: answers,
            screenData: { screenName: 'Topic maps', defaultProps: {} },
          })
        }
      >
        End of a game
      </button>
    </>
  );
}
