import { packWordnook } from '../../src/hosted/dictionary/package/packDictionary.ts';
import { wordnookRecords } from '../data/dictionary/index.ts';
import { answerFile } from '../files.ts';
import type { Service } from '../service.ts';

let wordnook: Promise<Uint8Array> | undefined;

/** The packages of the dictionaries, made when the first device asks for one. */
export function addDictionaries(service: Service): void {
  service.get('/content/datathirdpartyapp/mobile/wordnook_lexicon/duz.zip', async (c) => {
    wordnook ??= packWordnook(wordnookRecords());
    return answerFile(c, { type: 'application/zip', body: await wordnook });
  });
}
