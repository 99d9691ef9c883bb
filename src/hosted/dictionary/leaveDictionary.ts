import { NavigationService } from '@/core';
import type { Dictionary } from './makeDictionary';

/** Back to the host, from any place of a dictionary. */
export function leaveDictionary({ DictionaryDatabase }: Dictionary): void {
  DictionaryDatabase.close();
  NavigationService.pop();
}
