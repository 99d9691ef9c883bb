import { useMemo, useRef, useState } from 'react';
import { LoadingIndicator } from '@/hosted/kit';
import { BoxContainer, ControlButtons } from '@/hosted/questions';
import { ScaleButton } from '@/widgets';
import type { SubtitleLine, WordRecord } from '../records';
import { lineAt } from '../subtitleTime';
import { filmSize, SpeedMenu, useSubtitles, VideoCustom, type VideoHandle } from '../video';
import { vok } from '../vok';
import { WordCard } from '../words/WordCard';
import { linesOf, type SubtitleScript } from './script';
import { Transcript } from './Transcript';
import styles from './Watching.module.css';

interface WatchingProps {
  url: string;
  /** Address of the file that goes with the film. */
  subtitle?: string;
  /** An English transcript that is there already. */
  script?: SubtitleLine[][];
  vocabulary?: string[];
  onNext(): void;
}

/** Milliseconds for which a touched line stays lit, whatever the film says. */
const lock = 2000;

/** The film of a lesson above its transcript, which keeps up with it. */
export function Watching({ url, subtitle, script, vocabulary = [], onNext }: WatchingProps) {
  const film = useRef<VideoHandle>(null);
  const file = useSubtitles<SubtitleScript>(script ? undefined : subtitle);
  const english = useMemo(() => linesOf(script ?? file?.scriptEn ?? []), [script, file]);
  const vietnamese = useMemo(() => linesOf(file?.scriptVn ?? []), [file]);
  const [isVietnamese, setVietnamese] = useState(false);
  const [line, setLine] = useState(-1);
  const lockedUntil = useRef(0);
  const [isSpeedShown, setSpeedShown] = useState(false);
  const lines = isVietnamese ? vietnamese : english;
  const lookUp = useWordCard(film);

  const goTo = (index: number) => {
    film.current?.setSeek(lines[index]?.startTime ?? 0);
    setLine(index);
    lockedUntil.current = performance.now() + lock;
  };
  return (
    <>
      <VideoCustom
        ref={film}
        source={{ uri: url }}
        initStyle={filmSize}
        onProgress={({ currentTime }) => {
          if (performance.now() > lockedUntil.current) setLine(lineAt(lines, currentTime));
        }}
        onSpeedPressed={() => setSpeedShown(true)}
        rightTopMenu={
          vietnamese.length > 0 && (
            <ScaleButton
              className={styles.language}
              delayTime={0}
              aria-label={isVietnamese ? 'English transcript' : 'Vietnamese transcript'}
              onPress={() => setVietnamese(!isVietnamese)}
            >
              <span>{isVietnamese ? 'EN' : 'VI'}</span>
            </ScaleButton>
          )
        }
      />
      <BoxContainer className={styles.sheet} isHead={false}>
        {file === undefined && !script && <LoadingIndicator />}
        {file === null && !script && <p className={styles.missing}>This film has no transcript at the moment.</p>}
        <Transcript
          lines={lines}
          lang={isVietnamese ? 'vi' : 'en'}
          current={line}
          vocabulary={vocabulary}
          onWord={lookUp}
          onLine={goTo}
        />
      </BoxContainer>
      <ControlButtons isBackDisabled onBackButtonPressed={() => {}} onNextButtonPressed={onNext} />
      <SpeedMenu film={film} isShown={isSpeedShown} setShown={setSpeedShown} />
    </>
  );
}

/** Shows what a word means, while the film waits. It goes on until the word is found. */
function useWordCard(film: { current: VideoHandle | null }): (word: string) => void {
  const wasPlaying = useRef(false);
  const goOn = () => {
    if (wasPlaying.current) film.current?.setPlay(true);
    wasPlaying.current = false;
  };
  const show = (found: unknown) => {
    // The pupil may have gone on to the questions.
    if (!found || !film.current) return;
    // A second word may be found while the first one is shown.
    wasPlaying.current ||= film.current.isPlay();
    film.current.setPlay(false);
    vok.PopupCenterManager.show(<WordCard word={found as WordRecord} form="film" />, goOn);
  };
  return (word) => void vok.actions.course.searchWord(word, show);
}
