/** The documents folder on the private file system of this origin. */

/** The steps of a path. They are refused when they leave the folder that they start from. */
export function steps(path: string): string[] {
  const names = path.split('/').filter((name) => name !== '' && name !== '.');
  if (names.includes('..')) throw new Error(`The path ${path} leaves its folder.`);
  // File names written on a Mac hold accents as letters of their own; the same name must find the same file.
  return names.map((name) => name.normalize('NFC'));
}

export async function openFolder(names: string[], create = false): Promise<FileSystemDirectoryHandle> {
  let folder = await navigator.storage.getDirectory();
  for (const name of names) folder = await folder.getDirectoryHandle(name, { create });
  return folder;
}

export async function openFile(path: string, create = false): Promise<FileSystemFileHandle> {
  const names = steps(path);
  const name = names.pop();
  if (!name) throw new Error('A file needs a name.');
  return (await openFolder(names, create)).getFileHandle(name, { create });
}

/** True for the errors that only say that nothing is there. */
export function isMissing(error: unknown): boolean {
  return error instanceof DOMException && (error.name === 'NotFoundError' || error.name === 'TypeMismatchError');
}
