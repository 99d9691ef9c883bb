/*
 * Runs two rounds over the same words: first each is heard and recorded, then each recording is
 * played back and matched to a picture. Sounds are loaded before the microphone is opened, and
 * nothing is spoken until both are there. The lengths of recordings and results are the only
 * record of progress; from them follow the round, the current word and the sound for useVoice.
 * Object addresses are gathered in one set and released on leaving.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { downloadAndStoreFile } from '@/hosted/kit';
import { type Microphone, openMicrophone, showAlert } from '@/platform';
import { OneByOne } from '@/widgets';
import { I18n } from '../../farvanes';
import type { Question } from '../../server/records';
import { contentOf } from '../../server/server';
import type { GameProps } from '../contract';
import { GameHeader } from '../GameHeader';
import { FindWord } from './FindWord';
import styles from './ListenAndSay.module.css';
import { SayWord } from './SayWord';
import { useVoice } from './useVoice';

/** Addresses of sounds that live only as long as the game. */
function useOwnSounds() {
  // One set for the whole life of the game, changed in place, since adding an address needs no new
  // render.
  const [addresses] = useState(() => new Set<string>());
  useEffect(() => () => addresses.forEach(URL.revokeObjectURL), [addresses]);
  return (address: string): string => {
    addresses.add(address);
    return address;
  };
}

/**
 * The player hears each word and says it into the microphone. Then the own recordings are heard, and for each its picture is
 * to be found.
 */
export function ListenAndSayGame(props: GameProps<Question[]>) {
  const { gameData, instruction, sub_instruction, gameId, headerColor, pauseTimer, onContinue, onPressClose } = props;
  const t = I18n.useTexts();
  const words = gameData.map(({ answers }) => answers?.[0] ?? {});
  const keep = useOwnSounds();
  const [prompts, setPrompts] = useState<readonly string[]>([]);
  const [microphone, setMicrophone] = useState<Microphone | null>(null);
  const [recordings, setRecordings] = useState<readonly string[]>([]);
  const [results, setResults] = useState<readonly boolean[]>([]);

  // As an effect event it reads the current words and texts, although the effect that calls it
  // runs on mount alone.
  const prepare = useEffectEvent(async (isLeft: () => boolean) => {
    const sounds = await Promise.all(words.map(({ audio }) => downloadAndStoreFile(contentOf(audio) ?? '')));
    // The clean-up of useOwnSounds has already run by now, so sounds that arrive late must be
    // released here.
    if (isLeft()) return sounds.forEach(URL.revokeObjectURL);
    // Kept before the check for a missing one, so that the rest are released even if the game
    // can't start.
    sounds.forEach(keep);
    const missing = sounds.indexOf('');
    if (missing >= 0) return showAlert(words[missing]?.audio ?? '', t('Load_Failed'));
    const opened = await openMicrophone();
    // A microphone granted after leaving never reaches the state, so no effect would close it.
    if (isLeft()) return opened?.close();
    if (!opened) return showAlert('Permission denied', "You don't have permission to record audio");
    setPrompts(sounds);
    setMicrophone(opened);
  });
  useEffect(() => {
    let isLeft = false;
    prepare(() => isLeft);
    return () => {
      isLeft = true;
    };
  }, []);

  const isSaying = recordings.length < words.length;
  // Open for as long as it is needed: the browser shows that somebody listens.
  useEffect(() => {
    // The clean-up does the closing: it runs when the last word is recorded, and also when the
    // player leaves before that.
    if (isSaying) return () => microphone?.close();
  }, [microphone, isSaying]);

  // With three words it runs 0, 1, 2 while recordings grow, then 0, 1, 2 again while results grow.
  const place = isSaying ? recordings.length : results.length;
  const voice = useVoice(microphone ? (isSaying ? prompts : recordings)[place] : undefined, pauseTimer);

  const decide = (isRight: boolean) => {
    const next = [...results, isRight];
    // The last result goes straight to onContinue and not into the state, which would move place
    // past the last word.
    if (next.length === words.length) onContinue(next, gameId);
    else setResults(next);
  };

  return (
    <div className={styles.game}>
      <GameHeader
        progress={microphone && isSaying ? place + 1 : 0}
        maxProgress={words.length}
        progressColor={headerColor}
        title={sub_instruction}
        onPressClose={onPressClose}
      />
      {isSaying && <p className={styles.instruction}>{instruction || 'Listen to the words below and repeat'}</p>}
      <OneByOne shown={recordings.length + results.length} className={styles.game}>
        {microphone && isSaying && (
          <SayWord
            image={words[place]?.image}
            microphone={microphone}
            voice={voice}
            isPaused={pauseTimer}
            onRecorded={(sound) => setRecordings([...recordings, keep(URL.createObjectURL(sound))])}
          />
        )}
        {!isSaying && <FindWord words={words} place={place} onDecided={decide} />}
      </OneByOne>
    </div>
  );
}
