import { type LmsPostFile, tellUser, whileBusy } from '@/core';
import { logger, openFile, ownFiles } from '@/platform';

/** Documents of one name differ from post to post, so each lies under its own id. */
const placeOf = ({ Id }: LmsPostFile) => `documents/${encodeURIComponent(`file ${Id}`)}`;

/** Hands a document to the device. It is fetched once, and opens without network from then on. */
export const openDocument = (file: LmsPostFile): Promise<void> =>
  whileBusy(async (isGivenUp) => {
    try {
      const place = placeOf(file);
      let document = await ownFiles.read(place);
      if (!document) {
        const { status, headers } = await ownFiles.download(file.Url, place);
        // A school's filter answers with a web page of its own: kept, it would stand for the document from then on.
        const isPage = headers['content-type']?.startsWith('text/html') && !/\.html?$/i.test(file.FileName);
        if (isPage) await ownFiles.remove(place);
        document = await ownFiles.read(place);
        if (!document) throw new Error(`The server answered ${status}.`);
      }
      if (!isGivenUp()) openFile(document, file.FileName);
    } catch (error) {
      logger.error('Document:', error);
      if (!isGivenUp()) tellUser('CanntOpenFile');
    }
  });
