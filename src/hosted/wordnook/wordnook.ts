/*
 * Builds one dictionary, when the module loads, from an edition, its words and its look.
 */
import { makeDictionary, wordnookEdition, wordnookLook, wordnookWords } from '@/hosted/dictionary';

export const wordnook = makeDictionary(wordnookEdition, wordnookWords, wordnookLook);
