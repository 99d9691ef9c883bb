/*
 * Popups and sheets of a game with prices and rewards. So far only the gallery shows them: no hosted app is such a game yet.
 *
 * They are called by `PopupManager` like all others, and their code is fetched then. A sheet's caller tells by
 * `handleConfirmCallback` what came of the user's decision. The player, his balances and the shop stand in the store that
 * `makeCourseApp` makes.
 */
import type { Foundation } from '../foundation';
import type { PopupManager } from '../popups/types';
import { makeNamedPopups } from './named';
import { makeGameSheets } from './sheets';
import type { GamePopups } from './types';

/** What stands behind the door. Nothing else imports this folder's parts, so that no app opens later for them. */
export const makeGamePopups = (foundation: Foundation, PopupManager: PopupManager): GamePopups => ({
  ...makeGameSheets(foundation, PopupManager),
  ...makeNamedPopups(PopupManager),
});
