/*
 * Serves each dictionary package from one's own zip file if there is one, and otherwise from the
 * sample records, packed in memory.
 */
import { createReadStream, existsSync, statSync } from 'node:fs';
import { Readable } from 'node:stream';
import { Uint8ArrayWriter } from '@zip.js/zip.js';
import { packBrel, packWordnook } from '../../src/hosted/dictionary/package/packDictionary.ts';
import { brelRecords } from '../data/dictionary/brel/index.ts';
import { wordnookRecords } from '../data/dictionary/index.ts';
import { answerFile } from '../files.ts';
import type { Service } from '../service.ts';

/**
 * A function, so that the packer can get a fresh writer whenever it asks for one.
 */
const inMemory = () => new Uint8ArrayWriter();

const packages = {
  'wordnook_lexicon/duz.zip': { own: 'DUZ.zip', pack: () => packWordnook(wordnookRecords(), inMemory) },
  'brel/duz_brel.zip': { own: 'DUZ_brel.zip', pack: () => packBrel(brelRecords(), inMemory) },
};

/** The packages of the dictionaries: a file of one's own in the project's folder, or the sample made for the first device that asks. */
export function addDictionaries(service: Service): void {
  for (const [path, { own, pack }] of Object.entries(packages)) {
    // One for each package, shared by all its requests.
    let made: Promise<Uint8Array> | undefined;
    service.get(`/content/datathirdpartyapp/mobile/${path}`, async (c) => {
      // Looked up at every request, so a file added while the sandbox runs takes over from the
      // sample.
      if (existsSync(own)) {
        const headers = { 'Content-Type': 'application/zip', 'Content-Length': String(statSync(own).size) };
        return c.body(Readable.toWeb(createReadStream(own)) as ReadableStream, 200, headers);
      }
      // Keeps the promise, not the result: a second device that asks during packing waits for the
      // same work.
      made ??= pack();
      return answerFile(c, { type: 'application/zip', body: await made });
    });
  }
}
