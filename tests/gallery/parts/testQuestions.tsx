/*
 * Loads one practice test and shows its questions one at a time, with answers kept here and a
 * switch to the review. The reply is flattened into parts and slots, and a place points to the
 * question in view. Moving on, by the list of parts or the arrows, goes through one function that
 * also notes which questions have been seen. The review needs that note to tell unseen questions
 * from those left unanswered.
 */
import { useEffect, useState } from 'react';
import { config } from '@/core';
import { Page } from '@/hosted/course';
import {
  ArrowButtons,
  flatten,
  isAnswered,
  type Place,
  placeOf,
  QuestionView,
  type Slots,
  type TestSlots,
} from '@/hosted/practicetest';

export const title = 'Test questions';

/** The questions of a practice test, one by one, without its clock. `?test=6201` takes another one. */
export function Part() {
  const [test, setTest] = useState<TestSlots>([]);
  const [place, setPlace] = useState<Place | null>(null);
  // Keyed by part and slot, such as "0.3", so answers survive moving between questions.
  const [answers, setAnswers] = useState<Record<string, Slots>>({});
  // The keys of questions left outside the review; it grows on leaving and not on arriving.
  const [shown, setShown] = useState<readonly string[]>([]);
  const [isReview, setReview] = useState(false);

  useEffect(() => {
    const { API_URL, SECRET_KEY } = config.hostedApps?.practicetest ?? {};
    // The default steps in when the parameter is missing; an empty ?test= stays an empty id.
    const id = new URLSearchParams(location.search).get('test') ?? '6221';
    const headers = { Authorization: `${SECRET_KEY}###gallery` };
    void fetch(`${API_URL}/external/academy/questions?id=${id}`, { headers })
      .then((answer) => answer.json())
      .then((reply) => {
        // A reply that gives no test becomes an empty list, and then nothing is drawn.
        const slots = flatten(reply) ?? [];
        setTest(slots);
        setPlace(placeOf(slots, 0));
      });
  }, []);

  // Nothing is drawn until there is a question at the place. This early return has to stay below
  // the hooks, which React needs in the same order on each render.
  const item = place && test[place.part]?.[place.slot];
  if (!item) return null;
  // Names the question in both records. Joined with isReview it is also the React key of the view,
  // so the view starts afresh for another question and when the review is switched.
  const key = `${place.part}.${place.slot}`;
  // An untouched question gets one null for each of its parts: a totalQuestion of 3 gives three.
  const answer = answers[key] ?? Array(item.totalQuestion).fill(null);
  // Outside the review the question counts as shown, as it is on the screen; within it, the list
  // decides.
  const wasShown = !isReview || shown.includes(key);
  const leave = () => !isReview && setShown([...shown, key]);
  // The current question is noted even when there is nowhere to go, and then the place stays.
  const move = (next: Place | null) => {
    leave();
    if (next) setPlace(next);
  };
  // One sign for each slot, so three slots with just the first answered read ●○○.
  const marks = answer.map((_, slot) => (isAnswered(item, answer, slot, wasShown) ? '●' : '○')).join('');

  return (
    <div style={{ position: 'absolute', inset: '64px 0 0' }}>
      <Page>
        <div style={{ display: 'flex', gap: 8, padding: 4, alignItems: 'center', background: '#fff' }}>
          <select aria-label="Part" value={place.part} onChange={({ target }) => move(placeOf(test, Number(target.value)))}>
            {test.map((_, part) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: parts never move
              <option key={part} value={part}>
                Part {part + 1}
              </option>
            ))}
          </select>
          {item.leftIndex + 1}–{item.rightIndex + 1}, type {item.activityType} {marks}
          <label>
            <input
              type="checkbox"
              checked={isReview}
              onChange={() => {
                // Notes the question in view on the way into the review, which would otherwise
                // take it for unseen. On the way out this does nothing.
                leave();
                setReview(!isReview);
              }}
            />{' '}
            Review
          </label>
        </div>
        <QuestionView
          key={`${key} ${isReview}`}
          item={item}
          answer={answer}
          setAnswer={(next) => setAnswers({ ...answers, [key]: next })}
          isResultAnswerView={isReview}
          wasShown={wasShown}
        />
        <ArrowButtons test={test} place={place} goTo={move} />
      </Page>
    </div>
  );
}
