/*
 * Holds the constants of the games and chooses the texts for a result. What was played may be a
 * named constant or a game's number, and givesMedal tells which of them are rated by medals; exams
 * are rated by checkPassExam instead. Kinds outside both groups get neither title nor message.
 */
import { appStrings } from '../appStrings';
import { LayoutConstants } from '../sizes';
import { checkPassExam, getMedal } from './medals';

export { checkPassExam, getMedal, getMedalNumber } from './medals';

const { vocab, grammar } = LayoutConstants.games;

export const Constants = {
  TYPE_EXAM: 'TYPE_EXAM',
  TYPE_SKILL: 'TYPE_SKILL',
  TYPE_MATCHING: 'TYPE_MATCHING',
  TYPE_MY_LESSON: 'TYPE_MY_LESSON',
  SHOW_ANSWER_CONTAINER_EVENT: 'SHOW_ANSWER_CONTAINER',
  ButtonProgressState: { Normal: 'Normal', Disable: 'Disable', Wrong: 'Wrong', Correct: 'Correct' },
  ACTIVITY_TYPES: {
    PIC_TO_WORDs: [vocab.picToWord],
    CAPTCHAs: [vocab.captcha, grammar.captcha],
    MATCHINGs: [vocab.matching, grammar.matching],
    CHOOSE_THE_RIGHT_WORDs: [grammar.chooseWord],
  },
  Skills: { GRAMMAR: 'GRAMMAR' },
} as const;

/** What was played: one of the constants, or the number of a game. */
export type ResultKind = string | number | undefined;

const { TYPE_EXAM, TYPE_SKILL, ACTIVITY_TYPES, Skills } = Constants;
/**
 * Games come in by their numbers, which are spread from the lists above. Picture-to-word and
 * choose-the-word games are left out, so they earn no medal. The comparison is strict: a number
 * given as text doesn't match.
 */
const kindsWithMedal: readonly ResultKind[] = [
  TYPE_SKILL,
  Skills.GRAMMAR,
  ...ACTIVITY_TYPES.CAPTCHAs,
  ...ACTIVITY_TYPES.MATCHINGs,
];

export const givesMedal = (kind: ResultKind): boolean => kindsWithMedal.includes(kind);

export function getTitlePopup(score: number, kind: ResultKind): string | undefined {
  // No medal is an empty text, which counts as false here.
  if (givesMedal(kind))
    return getMedal(score) ? appStrings.popup_game_result_title_passed : appStrings.popup_game_result_title_not_pass;
  if (kind !== TYPE_EXAM) return undefined;
  return checkPassExam(score) ? appStrings.popup_game_result_exam_title_passed : appStrings.popup_game_result_exam_title_not_pass;
}

export function getMessagePopupResult(score: number, kind: ResultKind): string | undefined {
  if (!givesMedal(kind) && kind !== TYPE_EXAM) return undefined;
  // Only a failed exam has a message of its own; a medal game gets the common one whatever its
  // score.
  const isFailedExam = kind === TYPE_EXAM && !checkPassExam(score);
  return isFailedExam ? appStrings.popup_game_result_exam_message_not_passed : appStrings.popup_game_result_message;
}

/** Each step towards a whole word earns a larger share of its reward. */
export const calculateCoinVocab = (reward: number, step: number): number => (reward * ([10, 20, 40, 70][step] ?? 100)) / 100;
