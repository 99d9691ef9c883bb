/*
 * Builds this dictionary from its edition, its texts and its look.
 */
import { brelEdition, brelLook, brelWords, makeDictionary } from '@/hosted/dictionary';

export const brel = makeDictionary(brelEdition, brelWords, brelLook);
