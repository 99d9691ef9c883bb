import type { Dictionary } from './makeDictionary';

/** Back to the host, from any place of a dictionary. */
export function leaveDictionary({ DictionaryDatabase, OrvoRootNavigation }: Dictionary): void {
  DictionaryDatabase.close();
  OrvoRootNavigation.leave();
}
