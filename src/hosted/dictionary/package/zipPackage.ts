import { BlobReader, Uint8ArrayWriter, ZipWriter } from '@zip.js/zip.js';

/** What a dictionary downloads: its data file, by the name that it looks for. */
export async function zipPackage(name: string, file: Uint8Array<ArrayBuffer>): Promise<Uint8Array> {
  const zip = new ZipWriter(new Uint8ArrayWriter());
  await zip.add(name, new BlobReader(new Blob([file])));
  return zip.close();
}
