/*
 * Shows the outcome of a game and asks what to do next. Score and type are read from the popup's
 * text, and from these two follow the band, medal, captions, reward and buttons, so they have to
 * agree on where passing begins. A button sends its choice to the caller and then closes. The
 * answers lie in a list below whose open state is kept here and never reaches the caller.
 */
import { ChevronUp } from 'lucide-react';
import { type CSSProperties, useState } from 'react';
import { listOf } from '@/services';
import { ScaleButton } from '@/widgets';
import { appStrings } from '../../appStrings';
import { formatNumberToMoney } from '../../format';
import { usePopup } from '../../popups/shown';
import { PopupGradientButton } from '../../widgets/PopupGradientButton';
import { amountOf } from '../prices';
import { getIconMedalPopupResult, getImgHeaderResult } from '../resultPictures';
import { Constants, checkPassExam, getMedal, getMessagePopupResult, getTitlePopup } from '../results';
import { CoinIcon, DiamondIcon } from '../sheets/pictures';
import { AnswerListItem } from './AnswerListItem';
import type { AnswerRecord } from './answers';
import styles from './GameResult.module.css';
import { type NamedPopupProps, readRecord } from './types';

interface GameResultData {
  /** Out of 10. */
  score: number;
  /** What was played. */
  type: string | number;
  /**
   * The records may be partial, so a row can't count on any field.
   */
  answers: readonly Partial<AnswerRecord>[];
  /**
   * An amount for which amountOf gives null is left out, icon included.
   */
  point: number | string;
  diamond: number | string;
  /** Colour of what belongs to right answers. */
  colorStickerIndex: string;
}

/**
 * What the caller receives. Captions differ by kind and outcome, but they all lead to one of these
 * two.
 */
type Choice = 'retry' | 'confirm';

/** The buttons: caption, choice, and their share of the row. */
function chooseButtons(type: GameResultData['type'] | undefined, score: number): readonly [string, Choice, string][] {
  const isExam = type === Constants.TYPE_EXAM;
  // Comes first because the score plays no part in a lesson: it can be replayed or left at any
  // result.
  if (type === Constants.TYPE_MY_LESSON) {
    return [
      [appStrings.popup_game_result_button_replay, 'retry', '50%'],
      [appStrings.popup_game_result_button_next, 'confirm', '50%'],
    ];
  }
  // Both rules begin at 5 and give an empty text below it, which counts as false here. A score of
  // 5 therefore gets the single button, and 4.9 goes on to the lines below.
  if (isExam ? checkPassExam(score) : getMedal(score)) return [[appStrings.popup_game_result_button_submit, 'confirm', '70%']];
  // A failed exam offers no retry. Its choice is 'confirm', the same as after passing, so the
  // caller must know the score to tell them apart.
  if (isExam) return [[appStrings.popup_game_result_button_go_to_tundal, 'confirm', '70%']];
  // What remains is a failed game of another kind, with leaving and trying again side by side.
  return [
    [appStrings.popup_game_result_button_go_to_tundal, 'confirm', '50%'],
    [appStrings.popup_game_result_button_retry, 'retry', '50%'],
  ];
}

/** How a game went: medal, reward and, in a list that comes up from below, the answers. */
export function GameResult({
  popupData,
  callback,
  onRequestClose,
  colorWrong = 'red',
}: NamedPopupProps & { colorWrong?: string }) {
  const { DeviceUtils } = usePopup().foundation;
  const [isListOpen, openList] = useState(false);
  // A missing score counts as 0 and so as failed, except in a lesson, where the score doesn't
  // matter.
  const { score = 0, type, answers, point, diamond, colorStickerIndex } = readRecord<GameResultData>(popupData) ?? {};
  const rows = listOf(answers);
  // Such a screen gets more room below: 80 pixels under the card, the closed list resting at 30,
  // and 200 kept free instead of 100.
  const isNotched = DeviceUtils.isIphoneX() && !DeviceUtils.isIphonePlus();
  // A function, so that the Android question is asked only when the screen isn't notched.
  const restsAt = () => (DeviceUtils.isDeviceAndroidRabbitEars() ? 40 : 20);

  // Undefined for a lesson, and React then leaves the attribute out.
  const band = getImgHeaderResult(score, type);
  const Medal = getIconMedalPopupResult(score, type);
  const title = getTitlePopup(score, type);
  const message = getMessagePopupResult(score, type);
  const isLesson = type === Constants.TYPE_MY_LESSON;
  // An exam with 5 passes and makes the card tall; the rule's text is turned into a plain yes or
  // no.
  const isExamPassed = type === Constants.TYPE_EXAM && Boolean(checkPassExam(score));
  // Only a failed exam hides the reward. A failed game of another kind still shows it, so an exam
  // with 4 shows none while a grammar game with 4 does.
  const hasReward = type !== Constants.TYPE_EXAM || isExamPassed;
  // Prepares a handler for each button. The caller is told first, then the popup closes.
  const answer = (choice: Choice) => () => {
    callback?.(choice);
    onRequestClose();
  };

  return (
    <div className={styles.screen} style={{ paddingBottom: isNotched ? 80 : 0 }}>
      <section className={styles.card} data-tall={isExamPassed || undefined} data-lesson={isLesson || undefined}>
        <div className={styles.header} data-band={band}>
          {Medal && <Medal />}
        </div>
        {isLesson ? (
          <h2 className={styles.lesson}>{appStrings.popup_game_result_exam_message_my_lesson}</h2>
        ) : (
          <div className={styles.body}>
            {title && <h2>{title}</h2>}
            {message && <p>{message}</p>}
            {hasReward && (
              <div className={styles.reward}>
                {amountOf(point) !== null && (
                  <span>
                    <CoinIcon size={32} /> {formatNumberToMoney(point)}
                  </span>
                )}
                {amountOf(diamond) !== null && (
                  <span>
                    <DiamondIcon size={28} /> {formatNumberToMoney(diamond)}
                  </span>
                )}
              </div>
            )}
          </div>
        )}
        <div className={styles.buttons}>
          {chooseButtons(type, score).map(([caption, choice, width]) => (
            <PopupGradientButton
              key={caption}
              title={caption}
              containerStyle={{ width }}
              titleStyle={{ fontSize: 17 }}
              onTapped={answer(choice)}
            />
          ))}
        </div>
      </section>

      {isListOpen && (
        <button type="button" className={styles.beside} aria-label="Close the answers" onClick={() => openList(false)} />
      )}
      <div
        className={styles.answers}
        data-open={isListOpen || undefined}
        style={{ '--rests-at': `${isNotched ? 30 : restsAt()}px`, '--free': isNotched ? '200px' : '100px' } as CSSProperties}
      >
        <div className={styles.sticker}>
          <ScaleButton
            aria-expanded={isListOpen}
            style={{ color: colorStickerIndex ?? '#2692FF' }}
            onPress={() => openList(!isListOpen)}
          >
            <ChevronUp />
            Answer List
          </ScaleButton>
        </div>
        <ol data-many={rows.length > 3 || undefined} inert={!isListOpen}>
          {rows.map((item, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: an answer may come twice
            <AnswerListItem key={index} typeSkill={type} {...{ item, index, colorStickerIndex, colorWrong }} />
          ))}
        </ol>
      </div>
    </div>
  );
}
