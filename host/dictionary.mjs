// npm run dictionary -- FOLDER DUZ.zip: makes the package of a dictionary from plain records.

import { createReadStream, createWriteStream, existsSync } from 'node:fs';
import { basename, join } from 'node:path';
import { createInterface } from 'node:readline';
import { Writable } from 'node:stream';
import { fail } from './fail.mjs';
import { installPackages } from './install.mjs';

const [folder, output] = process.argv.slice(2);
if (!folder || !output) fail('Name the folder with the records and the file to write: npm run dictionary -- records DUZ.zip');
const fileOf = (table) => join(folder, `${table}.jsonl`);
const has = (table) => existsSync(fileOf(table));
if (!has('WordSchema')) fail(`WordSchema.jsonl is missing in ${folder}.`);

/** Only Brel has examples to search and pictured words. */
const isBrel = has('SearchSchema') || has('DiscoverySchema') || /brel/i.test(basename(output));
/** The files, and what each record must hold besides its `id`. */
const tables = isBrel
  ? {
      WordSchema: ['head_word', 'head_word_vi'],
      ExtraSchema: ['category'],
      SearchSchema: ['category', 'example_en'],
      DiscoverySchema: ['category'],
    }
  : { WordSchema: ['head_word'], WordViSchema: ['head_word_vi', 'head_word_en'], ExtraSchema: ['category'] };

/** What is wrong with a record, in a sentence. */
function faultOf(record, table, lines) {
  if (!Number.isInteger(record?.id)) return 'id must be a whole number';
  const missing = tables[table].find((field) => typeof record[field] !== 'string');
  if (missing) return record[missing] == null ? `${missing} is missing` : `${missing} must be a text`;
  // A block of Brel's search stands under the number of its entry, as others do.
  if (table !== 'SearchSchema' && lines.has(record.id)) return `id ${record.id} stands in line ${lines.get(record.id)} already`;
}

/** One record a line. */
async function* read(table) {
  if (!has(table)) return;
  const lines = new Map();
  let number = 0;
  for await (const line of createInterface({ input: createReadStream(fileOf(table)) })) {
    number++;
    // Some editors begin a file with a mark that can't be seen.
    const text = line.replace(/^\uFEFF/, '');
    if (!text.trim()) continue;
    let record;
    let fault;
    try {
      record = JSON.parse(text);
      fault = faultOf(record, table, lines);
    } catch {
      fault = 'this is no JSON';
    }
    if (fault) fail(`${table}.jsonl, line ${number}: ${fault}.`);
    lines.set(record.id, number);
    yield record;
  }
}

installPackages();
const { tsImport } = await import('tsx/esm/api');
const packages = await tsImport('../src/hosted/dictionary/package/packDictionary.ts', import.meta.url);
const records = Object.fromEntries(Object.keys(tables).map((table) => [table, read(table)]));
try {
  await packages[isBrel ? 'packBrel' : 'packWordnook'](records, () => Writable.toWeb(createWriteStream(output)));
} catch (error) {
  if (String(error).includes('SQLITE_NOMEM')) fail('These records are too large: a package takes 1.5 GB of them.');
  throw error;
}
console.log(`${output} is ready.`);
