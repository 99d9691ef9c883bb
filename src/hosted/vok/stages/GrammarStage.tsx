/*
 * Plays a grammar film first and then hands over to the questions, in one direction only: once the
 * pupil presses Next, nothing leads back to the film. The stage holds the switch between the two
 * and the walk through the questions. The film keeps its own state for subtitles, speed and the
 * grammar text, which is lost when it leaves the page. Playback time picks the subtitle line, and
 * the film's end unlocks the text below it.
 */
import { Captions, CaptionsOff } from 'lucide-react';
import { useRef, useState } from 'react';
import { ControlButtons } from '@/hosted/questions';
import { WebView } from '@/platform';
import { listOf } from '@/services';
import { Parts, ScaleButton } from '@/widgets';
import { grammarKinds, QuestionView, useWalk } from '../questions';
import type { GrammarFilm, GrammarPart, SubtitleLine } from '../records';
import { lineAt } from '../subtitleTime';
import { filmSize, SpeedMenu, useSubtitles, VideoCustom, type VideoHandle } from '../video';
import type { StageProps } from './contract';
import styles from './GrammarStage.module.css';

/** A short film about grammar, then questions. */
export function GrammarStage({ data, onEnd, onProgress, ...shown }: StageProps<GrammarPart>) {
  // The first entry is the film, the second the questions; without a second entry the list is
  // empty.
  const [film, { data: questions = [] } = {}] = data;
  // Without an address for the film the stage opens at the questions.
  const [isWatching, setWatching] = useState(Boolean(film?.data?.[0]?.url));
  const walk = useWalk({ count: questions.length, pause: 250, onEnd });

  if (!isWatching) return <QuestionView {...shown} hasOwnBar questions={questions} kinds={grammarKinds} walk={walk} />;
  const next = () => {
    setWatching(false);
    // The film counts as the first half of this part.
    onProgress(0.5);
    // With no questions there is no walk that could reach its end, so the stage has to end here.
    if (!questions.length) onEnd();
  };
  return (
    <>
      <Film film={film} />
      <ControlButtons isBackDisabled onBackButtonPressed={() => {}} onNextButtonPressed={next} />
    </>
  );
}

function Film({ film }: { film: GrammarFilm }) {
  const { url = '', subtitleUrl, content } = film.data?.[0] ?? {};
  const video = useRef<VideoHandle>(null);
  const lines = listOf(useSubtitles<{ script?: SubtitleLine[] }>(subtitleUrl)?.script);
  // -1 stands for no line, as lineAt tells it before the first one; lines[-1] is undefined and
  // nothing is drawn.
  const [line, setLine] = useState(-1);
  const [areLinesShown, setLinesShown] = useState(true);
  // Never set back, so the grammar text stays within reach while the film is played again.
  const [hasEnded, setEnded] = useState(false);
  const [isBankOpen, setBankOpen] = useState(false);
  const [isSpeedShown, setSpeedShown] = useState(false);
  // The icon shows what a press will do, not how it is now.
  const Icon = areLinesShown ? CaptionsOff : Captions;

  return (
    <div className={styles.film}>
      <VideoCustom
        ref={video}
        source={{ uri: url }}
        initStyle={{ ...filmSize, background: '#3a3a3a' }}
        onProgress={({ currentTime }) => setLine(lineAt(lines, currentTime))}
        onEnd={() => setEnded(true)}
        onSpeedPressed={() => setSpeedShown(true)}
        rightTopMenu={
          <ScaleButton
            className={styles.captions}
            aria-label={areLinesShown ? 'Hide subtitles' : 'Show subtitles'}
            onPress={() => setLinesShown(!areLinesShown)}
          >
            <Icon size={24} />
          </ScaleButton>
        }
      />
      <Parts>{areLinesShown && lines[line] && <p className={styles.line}>{lines[line].sub}</p>}</Parts>
      {isBankOpen ? (
        <>
          <h2 className={styles.title}>Grammar Bank</h2>
          <WebView className={styles.bank} source={{ html: content ?? '' }} />
        </>
      ) : (
        <div className={styles.hint} data-ended={hasEnded}>
          <p>After the video ends, you can click on the grammar bank below for more information.</p>
          <ScaleButton className={styles.open} disabled={!hasEnded} onPress={() => setBankOpen(true)}>
            Grammar Bank
          </ScaleButton>
        </div>
      )}
      <SpeedMenu film={video} isShown={isSpeedShown} setShown={setSpeedShown} />
    </div>
  );
}
