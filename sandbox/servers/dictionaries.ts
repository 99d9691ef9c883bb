import { packBrel, packWordnook } from '../../src/hosted/dictionary/package/packDictionary.ts';
import { brelRecords } from '../data/dictionary/brel/index.ts';
import { wordnookRecords } from '../data/dictionary/index.ts';
import { answerFile } from '../files.ts';
import type { Service } from '../service.ts';

const packages = {
  'wordnook_lexicon/duz.zip': () => packWordnook(wordnookRecords()),
  'brel/duz_brel.zip': () => packBrel(brelRecords()),
};

/** The packages of the dictionaries, each made when the first device asks for it. */
export function addDictionaries(service: Service): void {
  for (const [path, pack] of Object.entries(packages)) {
    let made: Promise<Uint8Array> | undefined;
    service.get(`/content/datathirdpartyapp/mobile/${path}`, async (c) => {
      made ??= pack();
      return answerFile(c, { type: 'application/zip', body: await made });
    });
  }
}
