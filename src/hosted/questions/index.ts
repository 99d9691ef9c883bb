/** What the questions of courses and practice tests share. Their sizes follow the units that a `Page` sets. */
import './colors.css';

export { AutoFitText } from './AutoFitText';
export { BoxContainer } from './BoxContainer';
export { ControlButtons } from './ControlButtons';
export { byCount, byPoints, type QuestionKind, type QuestionProps, type Verdict } from './contract';
export { formatText } from './formatText';
export { JudgedGap } from './JudgedGap';
export { initNullArray } from './lists';
export { Mark, type MarkKind } from './Mark';
export { type MatchingRow, MatchingRows } from './MatchingRows';
export { MenuViewAnswer } from './MenuViewAnswer';
export { hasMarks } from './markup';
export { QuestionIndexBar } from './QuestionIndexBar';
export { type ActivityRecord, ActivityType, answersOf, type Clip, type Option } from './record';
export { ScriptPopup, type ScriptPopupRef } from './ScriptPopup';
export { SwipeCover } from './SwipeCover';
export { TrueFalseItem } from './TrueFalseItem';
export { checkIsAnswerCorrect, isTyped, keyText, unaided } from './typedAnswer';
export { useTurn } from './useTurn';
