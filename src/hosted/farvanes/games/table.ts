import { GAME_LIST } from '../server/records';
import { answersOf, type Game, game } from './game';
import { HangManGame } from './letters/HangMan';
import { SpellTheWordGame } from './letters/SpellTheWord';
import { UnscrambleGame } from './letters/Unscramble';
import { ListenAndSayGame } from './listenAndSay/ListenAndSay';
import { Matching } from './pairs/LookAndMatch';
import { MatchWordDefinition } from './pairs/MatchWord';
import { MemoryGame } from './pairs/MemoryGame';
import { WordSearchGame } from './wordSearch/WordSearch';

/** The games by their number in `GAME_LIST`. */
export const games: Partial<Record<number, Game>> = {
  [GAME_LIST.LOOK_AND_MATCH]: game(Matching, answersOf),
  [GAME_LIST.MATCH_WORD]: game(MatchWordDefinition, answersOf),
  [GAME_LIST.LISTEN_AND_SAY]: game(ListenAndSayGame, (questions) => questions, true),
  [GAME_LIST.UNSCRAMBLE]: game(UnscrambleGame, answersOf),
  [GAME_LIST.SPELL_THE_WORD]: game(SpellTheWordGame, answersOf),
  [GAME_LIST.HANG_MAN]: game(HangManGame, answersOf),
  [GAME_LIST.WORD_SEARCH]: game(WordSearchGame, (questions, index) => questions[index] ?? {}, true),
  [GAME_LIST.MEMORY_GAME]: game(MemoryGame, answersOf),
};
