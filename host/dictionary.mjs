// npm run dictionary -- FOLDER DUZ.zip: makes the package of a dictionary from plain records.

import { createReadStream, existsSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { createInterface } from 'node:readline';
import { fail } from './fail.mjs';
import { installPackages } from './install.mjs';

const [folder, output] = process.argv.slice(2);
if (!folder || !output) fail('Name the folder with the records and the file to write: npm run dictionary -- records DUZ.zip');
const has = (table) => existsSync(join(folder, `${table}.jsonl`));
/** Only Brel has examples to search. */
const [pack, ...tables] = has('SearchSchema')
  ? ['packBrel', 'WordSchema', 'ExtraSchema', 'SearchSchema', 'DiscoverySchema']
  : ['packWordnook', 'WordSchema', 'WordViSchema', 'ExtraSchema'];
for (const table of tables) if (!has(table)) fail(`${table}.jsonl is missing in ${folder}.`);

/** One record a line. */
async function* read(table) {
  let number = 0;
  for await (const line of createInterface({ input: createReadStream(join(folder, `${table}.jsonl`)) })) {
    number++;
    if (!line.trim()) continue;
    try {
      yield JSON.parse(line);
    } catch {
      fail(`${table}.jsonl, line ${number}, is no JSON.`);
    }
  }
}

installPackages();
const { tsImport } = await import('tsx/esm/api');
const packages = await tsImport('../src/hosted/dictionary/package/packDictionary.ts', import.meta.url);
writeFileSync(output, await packages[pack](Object.fromEntries(tables.map((table) => [table, read(table)]))));
console.log(`${output} is ready.`);
