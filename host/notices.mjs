// The licences of the libraries and fonts in the built folders, whose makers want them to come along.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const line = `\n\n${'-'.repeat(80)}\n\n`;

/** Of everything that was installed to run with; not of the tools. */
export function notices() {
  const { packages } = JSON.parse(readFileSync('package-lock.json', 'utf8'));
  const folders = Object.keys(packages).filter((folder) => folder && !packages[folder].dev && !packages[folder].optional);
  return folders.map(notice).join(line);
}

function notice(folder) {
  const { name, version, license, author } = JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'));
  const file = readdirSync(folder).find((entry) => /^(licen[cs]e|copying)/i.test(entry));
  const text = file ? readFileSync(join(folder, file), 'utf8').trim() : `Made by ${author?.name ?? author ?? 'its authors'}.`;
  return `${name} ${version} (${license})\n\n${text}`;
}
