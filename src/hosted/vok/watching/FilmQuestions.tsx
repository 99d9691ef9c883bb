/*
 * Puts a film in a popup over the questions asked about it, so that it can be seen again while
 * answering. One walk says which question is shown, and one handle steers the film for the popup,
 * the speed menu and the steps between questions. Without an address, or when answers are looked
 * at, the film and its button are left out and the calls on the handle do nothing.
 */
import { SquarePlay } from 'lucide-react';
import { useRef, useState } from 'react';
import { Popup } from '@/platform';
import { ScaleButton } from '@/widgets';
import { QuestionView, useWalk, whileWatchingKinds } from '../questions';
import type { VideoPart } from '../records';
import type { StageProps } from '../stages/contract';
import { filmSize, SpeedMenu, VideoCustom, type VideoHandle } from '../video';
import styles from './Watching.module.css';

/** Questions about the film, which can be watched again over each of them. */
export function FilmQuestions({ data, onEnd, ...shown }: StageProps<VideoPart>) {
  // A lesson part without questions gives an empty list, so the walk counts to 0.
  const { data: questions = [], url } = data[2];
  const film = useRef<VideoHandle>(null);
  const [isFilmShown, setFilmShown] = useState(false);
  const [isSpeedShown, setSpeedShown] = useState(false);
  const [isClipFull, setClipFull] = useState(false);
  const walk = useWalk({ count: questions.length, onEnd });

  // Film and popup change together: closing the popup also pauses the film, which would otherwise
  // be heard from behind the questions.
  const play = (isOn: boolean) => {
    film.current?.setPlay(isOn);
    setFilmShown(isOn);
  };
  /** For the next question the film begins anew. */
  const rewind = () => {
    // Speed is reset too, or a rate chosen for one question would last into the next.
    film.current?.setPlay(false);
    film.current?.setSeek(0);
    film.current?.setSpeed(1);
  };
  return (
    <>
      <QuestionView
        {...shown}
        questions={questions}
        kinds={whileWatchingKinds}
        walk={walk}
        onFullScreen={setClipFull}
        onBack={() => {
          rewind();
          walk.back();
        }}
        onNext={() => {
          rewind();
          walk.next();
        }}
      />
      {url && !shown.isResultAnswerView && (
        <>
          {!isClipFull && (
            <ScaleButton className={styles.replay} aria-label="Watch the film again" onPress={() => play(true)}>
              <SquarePlay size={28} />
            </ScaleButton>
          )}
          <Popup isKept isShown={isFilmShown} closable="beside" onClose={() => play(false)} aria-label="Film">
            <VideoCustom
              ref={film}
              source={{ uri: url }}
              autoPlay={false}
              initStyle={filmSize}
              onSpeedPressed={() => setSpeedShown(true)}
            />
          </Popup>
          <SpeedMenu film={film} isShown={isSpeedShown} setShown={setSpeedShown} />
        </>
      )}
    </>
  );
}
