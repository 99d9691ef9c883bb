/*
 * Leads through the questions of a book one at a time, collects an answer for each and ends with
 * the result sheet. An answer, chosen from buttons or posted by a game page, goes through one
 * function that records it and either moves on after a pause or, at the last question, judges and
 * stores everything. Two refs guard this path: one blocks further answers while the check-up is
 * ending, the other cancels a pending move. If storing fails, the block is lifted and the same
 * answers can be stored again.
 */
import { useEffect, useRef, useState } from 'react';
import { AppGlobals, busy, NavigationService, type ScreenProps, tellText, UIStrings, useLanguage, whileBusy } from '@/core';
import { logger, showAlert, useBackHandler, useSettling, WebView } from '@/platform';
import { readScore } from '@/viewers/scores';
import { BackArrow, OneByOne, PageIsComing } from '@/widgets';
import styles from './CheckupSc.module.css';
import { QuestionStrip } from './QuestionStrip';
import { type Given, isGame, type Judgement, judge, questionsOf } from './questions';
import { ResultSheet } from './ResultSheet';
import { storeCheckUp } from './storeCheckUp';
import { words } from './words';

/** The questions about a book that was read. The last answer ends it, and shows the stars. */
export function CheckupSc({ route: { params } }: ScreenProps<'CheckupSc'>) {
  const { IdBook, IdLevel, Path, dataCheckupSC, listPage } = params;
  const language = useLanguage();
  // Built once by the initializer, so the questions keep their order and identity for as long as
  // the screen is open.
  const [questions] = useState(() => questionsOf(dataCheckupSC));
  // Runs parallel to the questions: the entry at index 2 belongs to the third question, and
  // undefined means not yet answered.
  const [given, setGiven] = useState<(Given | undefined)[]>([]);
  const [place, setPlace] = useState({ current: 0, reached: 0 });
  const [result, setResult] = useState<Judgement | null>(null);
  // A ref and not state, since it must hold at once: a second answer can arrive before the next
  // render.
  const isEnding = useRef(false);
  const startedAt = useRef(performance.now());
  /** Ends the wait before the next question. */
  const stopWait = useRef(() => {});
  // Leaving the screen during the pause clears the timer and also ends the busy state that a
  // game's pause began.
  useEffect(() => () => stopWait.current(), []);
  useSettling(result);

  const question = questions[place.current];
  const answer = given[place.current];

  // Going back to an earlier question changes current only; reached never becomes smaller.
  const open = (current: number) => setPlace(({ reached }) => ({ current, reached: Math.max(reached, current) }));

  const finish = async (all: readonly (Given | undefined)[]) => {
    if (isEnding.current) return;
    // With no gaps left, the filtered answers still stand at the index of their question, which
    // judge relies on.
    const complete = all.filter((each) => each !== undefined);
    if (complete.length < questions.length) {
      tellText(words.allQuestions[AppGlobals.Language]);
      return;
    }
    isEnding.current = true;
    const judged = judge(questions, complete);
    // Whole seconds, given in milliseconds: 83700 ms becomes 83000.
    const playTime = Math.floor((performance.now() - startedAt.current) / 1000) * 1000;
    try {
      const store = () => storeCheckUp({ IdBook, IdLevel, pages: listPage.length }, judged, playTime);
      await whileBusy(store, { passesBack: true });
      // The result appears only after storing has succeeded. The ending mark stays set, so no
      // later answer can change what was stored.
      setResult(judged);
    } catch (error) {
      logger.error('error AddScore: ', error);
      // Must be lifted before the alert's second button can work, because finish returns at once
      // while the mark is set.
      isEnding.current = false;
      const { Language } = AppGlobals;
      showAlert(UIStrings.Alert[Language], words.notStored[Language], [
        { text: UIStrings.Close[Language], style: 'cancel' },
        { text: words.again[Language], onPress: () => void finish(all) },
      ]);
    }
  };

  const take = (next: Given, pause: number, isCovered = false) => {
    if (isEnding.current) return;
    // A new choice during the pause replaces the earlier timer; otherwise two timers would skip a
    // question.
    stopWait.current();
    // The new answer is put in here because given still holds the old values until the next
    // render, and finish needs the complete set now.
    const all = questions.map((_, index) => (index === place.current ? next : given[index]));
    setGiven(all);
    if (place.current === questions.length - 1) {
      void finish(all);
      return;
    }
    // A game's pause is covered by the busy state, while after a chosen answer the buttons stay
    // usable and the choice can be changed.
    const rest = isCovered ? busy({ passesBack: true }) : () => {};
    const timer = setTimeout(() => {
      stopWait.current();
      // From the question that is open by then.
      setPlace(({ current, reached }) => {
        const following = Math.min(current + 1, questions.length - 1);
        return { current: following, reached: Math.max(reached, following) };
      });
    }, pause);
    // Replaces itself when done, so a second call neither touches the timer nor ends the busy
    // state twice.
    stopWait.current = () => {
      clearTimeout(timer);
      rest();
      stopWait.current = () => {};
    };
  };

  const choose = (index: number) => {
    // A question opens if it has an answer or if the one before it has. With the first three
    // answered the fourth opens, but the fifth brings the alert.
    if (given[index] || index === 0 || given[index - 1]) open(index);
    else showAlert('', UIStrings.Checkup_CheckDoneExercise[language], [{ text: 'Ok' }]);
  };

  useBackHandler(() => {
    // While the answers are being stored and after that, Back leaves without asking; before that
    // it asks first.
    if (isEnding.current) NavigationService.popToTop();
    else
      showAlert(UIStrings.TestNotComplete[language], UIStrings.you_want_escape[language], [
        { text: UIStrings.Close[language], style: 'cancel' },
        { text: 'Ok', onPress: () => NavigationService.popToTop() },
      ]);
    return true;
  });

  return (
    <main className={styles.screen}>
      {!result && <BackArrow />}
      <header className={styles.header}>
        <span className={styles.badge}>{UIStrings.Check_up[language]}</span>
        <QuestionStrip count={questions.length} {...place} onOpen={choose} />
        <span className={styles.badge} data-end>
          {UIStrings.Success[language]}
        </span>
      </header>
      {question && (
        <OneByOne shown={question.Id} className={isGame(question) ? styles.game : styles.choice}>
          {isGame(question) ? (
            <WebView
              className={styles.page}
              title={question.Question}
              source={{ uri: encodeURI(`${Path}QuestionGame/${question.FolderName}/index.html`) }}
              waiting={<PageIsComing />}
              onMessage={(text) => {
                // Messages in which readScore finds no score are ignored, so the page may post
                // other texts too.
                const score = readScore(text);
                if (score) take({ right: score.right, total: score.total }, 2000, true);
              }}
            />
          ) : (
            <>
              <section className={styles.card}>
                <h1>{question.Question}</h1>
                {question.ImageName && question.ImageName !== 'null' && <img src={encodeURI(Path + question.ImageName)} alt="" />}
              </section>
              <div className={styles.answers}>
                {question.answers.map(({ Id, Answer }, index) => (
                  <button
                    key={Id}
                    type="button"
                    aria-pressed={answer !== undefined && 'Id' in answer && answer.Id === Id}
                    onClick={() => take({ Id, place: index }, 500)}
                  >
                    {index + 1}. {Answer}
                  </button>
                ))}
              </div>
            </>
          )}
        </OneByOne>
      )}
      {result && <ResultSheet {...result} />}
    </main>
  );
}
