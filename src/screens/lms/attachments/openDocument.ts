import { type LmsPostFile, tellUser, whileBusy } from '@/core';
import { logger, openFile, ownFiles } from '@/platform';

/** Documents of one name differ from post to post, so each lies under its own id. */
const placeOf = ({ Id }: LmsPostFile, name = 'document') => `documents/${encodeURIComponent(`${name} ${Id}`)}`;

/** A school's filter answers with a web page of its own: kept, it would stand for the document from then on. */
const isNamedPage = ({ FileName }: LmsPostFile) => /\.html?$/i.test(FileName);

/** What an earlier version has kept, which took such a page for the document. */
async function readEarlier(file: LmsPostFile): Promise<Blob | null> {
  const document = await ownFiles.read(placeOf(file, 'file'));
  const isPage =
    document && !isNamedPage(file) && /^\s*<(!doctype html|html|head|meta|script)\b/i.test(await document.slice(0, 1000).text());
  return isPage ? null : document;
}

async function load(file: LmsPostFile): Promise<Blob> {
  const place = placeOf(file);
  const kept = (await ownFiles.read(place)) ?? (await readEarlier(file));
  if (kept) return kept;
  const { status, headers } = await ownFiles.download(file.Url, place);
  if (headers['content-type']?.startsWith('text/html') && !isNamedPage(file)) await ownFiles.remove(place);
  const document = await ownFiles.read(place);
  if (!document) throw new Error(`The server answered ${status}.`);
  return document;
}

/** Those on their way: who has given one up and taps it again waits for the same. */
const loads = new Map<string, Promise<Blob>>();

/** Hands a document to the device. It is fetched once, and opens without network from then on. */
export const openDocument = (file: LmsPostFile): Promise<void> =>
  whileBusy(async (isGivenUp) => {
    const place = placeOf(file);
    const document = loads.get(place) ?? load(file).finally(() => loads.delete(place));
    loads.set(place, document);
    try {
      const found = await document;
      if (!isGivenUp()) openFile(found, file.FileName);
    } catch (error) {
      logger.error('Document:', error);
      if (!isGivenUp()) tellUser('CanntOpenFile');
    }
  });
