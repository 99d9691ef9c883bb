import { makeDictionary, wordnookEdition, wordnookWords } from '@/hosted/dictionary';

export const wordnook = makeDictionary(wordnookEdition, wordnookWords);
