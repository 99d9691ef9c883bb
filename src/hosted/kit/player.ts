import { type MenuStrings, menuStrings } from './appStrings';
import type { Player } from './game/types';

/** What the kit reads of an app's store, where the app has it. */
interface Known {
  auth?: { userInfo: Player | null };
  language?: { language: MenuStrings };
}

interface Reader {
  store: { getState(): unknown };
  /** The hook of the store, whose state the kit doesn't know. */
  use: unknown;
}

/** The player as a game's popups see him: they belong to the kit, his record to the app. */
export function makePlayerReader({ store, use }: Reader) {
  const useKnown = use as <Value>(select: (state: Known) => Value) => Value;
  const userOf = ({ auth }: Known) => auth?.userInfo ?? null;
  return {
    read: (): Player | null => userOf(store.getState() as Known),
    /** Drawn anew when a balance changes. */
    use: (): Player | null => useKnown(userOf),
    /** The labels of the menus in the store's language. */
    useMenu: (): MenuStrings => useKnown(({ language }) => language?.language ?? menuStrings.en),
  };
}

export type PlayerReader = ReturnType<typeof makePlayerReader>;
