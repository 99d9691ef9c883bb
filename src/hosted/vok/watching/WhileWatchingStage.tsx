import { useState } from 'react';
import type { VideoPart } from '../records';
import type { StageProps } from '../stages/contract';
import { FilmQuestions } from './FilmQuestions';
import { Watching } from './Watching';

/** The lesson's film, then questions about it. Who looks at his answers sees the questions alone. */
export function WhileWatchingStage(stage: StageProps<VideoPart>) {
  const { data, isResultAnswerView, onEnd } = stage;
  const [, film, { data: questions = [], url, script }] = data;
  const [isWatching, setWatching] = useState(Boolean(url) && !isResultAnswerView);
  if (!isWatching || !url) return <FilmQuestions {...stage} />;
  return <Watching {...film} url={url} script={script} onNext={() => (questions.length ? setWatching(false) : onEnd())} />;
}
