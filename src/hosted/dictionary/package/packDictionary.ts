import { BlobReader, Uint8ArrayWriter, ZipWriter } from '@zip.js/zip.js';
import { brelEdition, wordnookEdition } from '../editions';
import { type BrelPackageRecords, makeBrelPackage } from './makeBrelPackage';
import { makePackage, type PackageRecords } from './makePackage';

/** What a dictionary downloads: its data file, under the name that the app looks for. */
async function pack(name: string, file: Uint8Array<ArrayBuffer>): Promise<Uint8Array> {
  const zip = new ZipWriter(new Uint8ArrayWriter());
  await zip.add(name, new BlobReader(new Blob([file])));
  return zip.close();
}

export const packWordnook = async (records: PackageRecords): Promise<Uint8Array> =>
  pack('DUZ.realm', await makePackage(wordnookEdition.schemVersion, records));

export const packBrel = async (records: BrelPackageRecords): Promise<Uint8Array> =>
  pack('DUZ_brel.realm', await makeBrelPackage(brelEdition.schemVersion, records));
