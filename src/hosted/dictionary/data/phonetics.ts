import { nextUUID, parseJson } from '@/hosted/kit';
import { files, keyValue } from '@/platform';
import { inTurn } from '@/services';
import { wordnookConstants } from '../constants';
import { getFileNameExtraSound, readSound } from '../entries';
import type { ExtraRecord, PhoneticContent, PhoneticSoundIndex } from '../records';

/** One index for both dictionaries, since their symbols sound alike. */
const key = wordnookConstants.Key_Path_Sound_Extra;

/** Where the sounds lie; nothing unless they are still there. */
async function readIndex(): Promise<PhoneticSoundIndex | null> {
  const index = parseJson<PhoneticSoundIndex>(keyValue.get(key));
  const first = Array.isArray(index) && index[0];
  return first && (await files.exists(first.path)) ? index : null;
}

/** The recordings of all symbols and examples, by `getFileNameExtraSound`. */
export async function readSounds(): Promise<Map<string, Blob>> {
  const index = (await readIndex()) ?? [];
  const sounds = await Promise.all(index.map(async ({ word, path }) => [word, await files.read(path)] as const));
  return new Map(sounds.flatMap(([word, sound]) => (sound ? [[word, sound]] : [])));
}

const toFile = (bytes: string): Blob => new Blob([Uint8Array.from(bytes, (byte) => byte.charCodeAt(0))], { type: 'audio/wav' });

/** Lays the sounds of symbols and examples where a player finds them. They can be made again, so the cache will do. */
export const storeSounds = inTurn(async (rows: ExtraRecord<PhoneticContent>[]): Promise<void> => {
  if (await readIndex()) return;
  const sounds = rows.flatMap(({ content, audio1, audio2 }) => [
    { text: content?.vowel, audio: audio1 },
    { text: content?.example, audio: audio2 },
  ]);
  const index: PhoneticSoundIndex = [];
  const writes: Promise<unknown>[] = [];
  for (const { text, audio } of sounds) {
    const bytes = readSound(audio);
    if (!text || !bytes) continue;
    const path = `cache/${nextUUID()}.wav`;
    index.push({ word: getFileNameExtraSound(text), path });
    writes.push(files.write(path, toFile(bytes)));
  }
  // Without room for a sound there is still something to read.
  await Promise.allSettled(writes);
  keyValue.set(key, JSON.stringify(index));
});
