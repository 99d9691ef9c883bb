import { BlobReader, Uint8ArrayWriter, ZipWriter } from '@zip.js/zip.js';
import { wordnookEdition } from '../editions';
import { makePackage, type PackageRecords } from './makePackage';

/** What Wordnook downloads: its data file, under the name that the app looks for. */
export async function packWordnook(records: PackageRecords): Promise<Uint8Array> {
  const file = await makePackage(wordnookEdition.schemVersion, records);
  const zip = new ZipWriter(new Uint8ArrayWriter());
  await zip.add('DUZ.realm', new BlobReader(new Blob([file])));
  return zip.close();
}
