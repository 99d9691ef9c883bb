import { type Ref, useCallback, useEffect, useRef, useSyncExternalStore } from 'react';
import { type PageSpread, type Sentence, type StoryPage, useLanguage } from '@/core';
import { useRuns } from '@/services';
import {
  FastImageComponent,
  isNearSpine,
  judgeSwipe,
  type Side,
  type Swipe,
  TurningLeaf,
  type TurningLeafRef,
  usePlayback,
} from '@/widgets';
import type { Reading } from './Reading';
import styles from './StoryPages.module.css';
import { words } from './words';

interface Props {
  ref?: Ref<TurningLeafRef>;
  reading: Reading;
  spreads: PageSpread<StoryPage>[];
  /** Folder of pictures and films. */
  Path: string;
  /** Of one page, in stage units. */
  width: number;
  height: number;
  onTurned(spread: number): void;
}

/** The spreads of a book, whose words light up as they are read. */
export function StoryPages({ ref, reading, spreads, Path, width, height, onTurned }: Props) {
  const language = useLanguage();
  const renderSide = useCallback(
    (spread: number, side: Side) => {
      const { p1, p2 } = spreads[spread] ?? {};
      const page = side === 'left' ? p1 : p2;
      if (!page?.IdPage) return null;
      const number = 2 * spread + (side === 'left' ? 0 : 1);
      return (
        <>
          {page.ImgUrl && (
            <FastImageComponent
              NoReSize
              isAwaited
              className={styles.picture}
              source={{ uri: Path + page.ImgUrl }}
              width={width}
              height={height}
              alt={`${words.page[language]} ${number}`}
            />
          )}
          {page.VideoUrl && <PageFilm reading={reading} spread={spread} side={side} address={`${Path}Video/${page.VideoUrl}`} />}
          <Sentences
            reading={reading}
            spread={spread}
            side={side}
            sentences={page.ListSentence}
            first={side === 'right' ? (p1?.ListSentence.length ?? 0) : 0}
          />
        </>
      );
    },
    [reading, spreads, Path, width, height, language],
  );

  const turns = useRuns();
  /** A leaf is taken by the outer part of its page, and only where there is another one. */
  const judge = (swipe: Swipe) => {
    if (reading.isLocked || isNearSpine(swipe, width)) return 'nothing';
    const verdict = judgeSwipe(swipe, width);
    return typeof verdict === 'number' && !spreads[reading.state.spread + verdict] ? 'nothing' : verdict;
  };
  return (
    <TurningLeaf
      ref={ref}
      length={spreads.length}
      width={width}
      height={height}
      duration={1000}
      judge={judge}
      mayTurn={async () => {
        // Without network the page stays, and goes on reading.
        const isAllowed = await turns.beginOnline();
        if (isAllowed) reading.close();
        return isAllowed;
      }}
      renderSide={renderSide}
      onTurned={onTurned}
    >
      <div className={styles.ground} />
    </TurningLeaf>
  );
}

interface Place {
  reading: Reading;
  spread: number;
  side: Side;
}

/** Lies over the picture while its page is read. Only the spread shown has films. */
function PageFilm({ reading, spread, side, address }: Place & { address: string }) {
  const isNear = useSyncExternalStore(reading.subscribe, () => reading.state.spread === spread);
  return isNear && <Film {...{ reading, spread, side, address }} />;
}

function Film({ reading, side, address }: Place & { address: string }) {
  const surface = useRef<HTMLVideoElement>(null);
  const isWanted = useSyncExternalStore(reading.subscribe, () => reading.state.film === side);
  const [{ duration }, film] = usePlayback(surface);
  useEffect(() => {
    film.load(address);
    return reading.keepFilm(side, film);
  }, [reading, side, film, address]);
  return <video ref={surface} className={styles.film} playsInline preload="auto" hidden={!isWanted || duration === 0} />;
}

/** Where the sentences of a page stand, by their `Position`. */
const bands = { 1: styles.top, 3: styles.middle, 2: styles.bottom };

/** `first` is the place of the page's first sentence among those of the spread. */
function Sentences({ reading, spread, side, sentences, first }: Place & { sentences: Sentence[]; first: number }) {
  const placed = sentences.map((sentence, index) => ({ ...sentence, place: first + index }));
  return Object.entries(bands).map(([position, look]) => {
    const shown = placed.filter(({ Position }) => String(Position) === position);
    return (
      shown.length > 0 && (
        <div key={position} className={`${styles.band} ${look}`} data-side={side}>
          <div>
            {shown.map(({ IdSentence, ListWord, place }) => (
              <button key={IdSentence} type="button" onClick={() => reading.touch(place)}>
                {ListWord.map(({ IdWord, Text }, word) => (
                  <Word key={IdWord} text={Text} isLit={() => reading.isLit(spread, place, word)} follow={reading.followWords} />
                ))}
              </button>
            ))}
          </div>
        </div>
      )
    );
  });
}

/** Drawn anew by itself, so that a page never is while it is read. */
function Word({ text, isLit, follow }: { text: string; isLit(): boolean; follow: Reading['followWords'] }) {
  const isNow = useSyncExternalStore(follow, isLit);
  return <span data-lit={isNow || undefined}>{text}</span>;
}
