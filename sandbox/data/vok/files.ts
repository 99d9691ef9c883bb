/** Stands before the address of every file of the course; the server puts its own in its place. */
export const fileMark = 'vok-file:';

export const picture = (name: string) => `${fileMark}pictures/${name}.svg`;
export const voice = (name: string) => `${fileMark}voices/${name}.mp3`;
export const film = (name: string) => `${fileMark}films/${name}.mp4`;
export const subtitles = (name: string) => `${fileMark}subtitles/${name}.json`;
