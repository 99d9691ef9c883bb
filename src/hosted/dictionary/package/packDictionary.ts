import { ZipWriter } from '@zip.js/zip.js';
import { brelEdition, wordnookEdition } from '../editions';
import { type BrelPackageRecords, makeBrelPackage } from './makeBrelPackage';
import { makePackage, type PackageRecords } from './makePackage';

/** Where the ZIP goes. It is asked for when there is something to write. */
type Open<Output> = () => ConstructorParameters<typeof ZipWriter<Output>>[0];

/** What a dictionary downloads: its data file, under the name that the app looks for. */
async function pack<Output>(name: string, file: ReadableStream, open: Open<Output>): Promise<Output> {
  const zip = new ZipWriter(open());
  await zip.add(name, file);
  return zip.close();
}

export const packWordnook = async <Output>(records: PackageRecords, open: Open<Output>): Promise<Output> =>
  pack('DUZ.realm', await makePackage(wordnookEdition.schemVersion, records), open);

export const packBrel = async <Output>(records: BrelPackageRecords, open: Open<Output>): Promise<Output> =>
  pack('DUZ_brel.realm', await makeBrelPackage(brelEdition.schemVersion, records), open);
