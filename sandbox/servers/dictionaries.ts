import { makePackage } from '../../src/hosted/dictionary/package/makePackage.ts';
import { zipPackage } from '../../src/hosted/dictionary/package/zipPackage.ts';
import { wordnookRecords } from '../data/dictionary/index.ts';
import { answerFile } from '../files.ts';
import type { Service } from '../service.ts';

let wordnook: Promise<Uint8Array> | undefined;

/** The packages of the dictionaries, made when the first device asks for one. */
export function addDictionaries(service: Service): void {
  service.get('/content/datathirdpartyapp/mobile/wordnook_lexicon/duz.zip', async (c) => {
    wordnook ??= makePackage(5, wordnookRecords()).then((file) => zipPackage('DUZ.realm', file));
    return answerFile(c, { type: 'application/zip', body: await wordnook });
  });
}
