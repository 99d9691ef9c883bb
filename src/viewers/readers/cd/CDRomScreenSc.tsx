/*
 * Puts the tracks of a class CD into the host's shared state and draws them as a list next to the
 * player. The list on screen is read back from that state, so a search changes it by storing a
 * filtered copy, while the player gets the full set of tracks and the searched text as props. A
 * pressed row goes through an online check, then to the player by its ref, and then scrolls into
 * view. The player calls the same scrolling function through onMove.
 */
import { useEffect, useRef, useState } from 'react';
import {
  AppGlobals,
  type ClassCDTrack,
  hostActions,
  NavigationService,
  type ScreenProps,
  UIStrings,
  useHost,
  useLanguage,
} from '@/core';
import { AudioPlayerImages } from '@/img/audioPlayer';
import { smooth } from '@/platform';
import { helper, useRuns } from '@/services';
import { UpdateReduxProcessApp } from '@/viewers/scores';
import { ScaleButton, timeText } from '@/widgets';
import { useOpened } from '../useOpened';
import { AudioPlayerCDRom, type CDPlayerRef } from './AudioPlayerCDRom';
import styles from './CDRomScreenSc.module.css';
import { search } from './order';

/** The tracks of a class CD, with a search, beside their player. */
export function CDRomScreenSc({ route: { params } }: ScreenProps<'CDRomScreenSc'>) {
  const { IdBook, dataApp, dataPage } = params;
  const language = useLanguage();
  const { list, currentTrack } = useHost(({ cDRom }) => cDRom);
  // The text in the field changes with every key; searched changes only when a search is made, and
  // it is what the player is given.
  const [text, setText] = useState('');
  const [searched, setSearched] = useState('');
  const player = useRef<CDPlayerRef>(null);
  const rows = useRef<HTMLOListElement>(null);
  const field = useRef<HTMLInputElement>(null);
  const Path = `${helper.getDomain(dataApp.LinkAPI, 'digitaldata')}Content/CD/App${IdBook}/`;

  // One object is shared by the rows and the player, so a press here and the player's own work use
  // the same runs.
  const wishes = useRuns();
  useOpened(IdBook, dataApp);
  useEffect(() => {
    // The shared state must be filled before the rows mean anything for this CD. The track is
    // stored as a copy, and an empty dataPage would give an object without an IdClassCD.
    hostActions.updateCDRomList(dataPage);
    hostActions.SetCDRomCurrentIndex(0);
    hostActions.updateCDRomCurrentTrack({ ...dataPage[0] });
    void UpdateReduxProcessApp(IdBook, 'home');
  }, [IdBook, dataPage]);

  const find = () => {
    // Submitting the form and leaving the field both end here, so a text that was already searched
    // must not replace the list again.
    if (searched === text) return;
    setSearched(text);
    // It filters dataPage and not the shown list, so a second search isn't limited to what the
    // first one found. An empty text brings back all tracks.
    hostActions.updateCDRomList(search(dataPage, text));
  };

  const show = ({ IdClassCD }: ClassCDTrack) => {
    // No row is found when a search has hidden the track, and with an empty list there is no ol at
    // all; in both cases nothing scrolls.
    const row = rows.current?.querySelector<HTMLElement>(`[data-track="${IdClassCD}"]`);
    if (row) rows.current?.scrollTo({ top: row.offsetTop, behavior: smooth() });
  };

  const press = async (track: ClassCDTrack) => {
    if (!(await wishes.beginOnline('Warning', 'Warning_Offline'))) return;
    player.current?.choose(track);
    show(track);
  };

  return (
    <main className={styles.screen} style={{ backgroundImage: `url("${AudioPlayerImages.bg.src}")` }}>
      <header className={styles.header}>
        <ScaleButton className={styles.back} aria-label={UIStrings.Back[language]} onPress={() => NavigationService.pop()}>
          <img src={AudioPlayerImages.back.src} alt="" />
        </ScaleButton>
        <h1>{dataApp.Name}</h1>
        <span className={styles.series}>{dataApp.NameSeries || AppGlobals.config.CurrentSeriesName}</span>
        <form
          className={styles.search}
          onSubmit={(event) => {
            // Without this the browser would submit the form itself and load the page anew.
            event.preventDefault();
            find();
            // The keyboard would cover what was found.
            field.current?.blur();
          }}
        >
          <input
            ref={field}
            type="search"
            enterKeyHint="search"
            placeholder={UIStrings.Search[language]}
            value={text}
            onChange={({ target }) => setText(target.value)}
            onBlur={find}
          />
          <button type="submit" aria-label={UIStrings.Search[language]}>
            <img src={AudioPlayerImages.searchbtn.src} alt="" />
          </button>
        </form>
      </header>
      <div className={styles.panel}>
        <AudioPlayerCDRom
          ref={player}
          IdBook={IdBook}
          tracks={dataPage}
          Path={Path}
          searched={searched}
          wishes={wishes}
          onMove={show}
        />
        {list.length === 0 ? (
          <p className={styles.empty}>{UIStrings.No_data[language]}</p>
        ) : (
          <ol ref={rows} className={styles.rows}>
            {list.map((track, index) => {
              // Compared by id, because the current track in the shared state can be a copy and
              // not the same object.
              const isCurrent = track.IdClassCD === currentTrack.IdClassCD;
              const { playingstt, playstt } = AudioPlayerImages;
              // TimeAudio is divided by 1000 for the text, so 65000 is passed on as 65; a value
              // that is no number counts as 0.
              return (
                <li key={track.IdClassCD} data-track={track.IdClassCD}>
                  <button type="button" aria-current={isCurrent} onClick={() => void press(track)}>
                    <span>{index + 1}</span>
                    <img src={(isCurrent ? playingstt : playstt).src} alt="" />
                    <b>{track.NameAudio}</b>
                    <time>{timeText((Number(track.TimeAudio) || 0) / 1000)}</time>
                  </button>
                </li>
              );
            })}
          </ol>
        )}
      </div>
    </main>
  );
}
