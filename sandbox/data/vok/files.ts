/*
 * Builds file paths inside one marked folder, each kind with its own subfolder and extension:
 * voice('duck') ends in Vok/voices/duck.mp3.
 */
import { fileMark } from '../fileMark.ts';

const folder = `${fileMark}Vok/`;

export const picture = (name: string) => `${folder}pictures/${name}.svg`;
export const voice = (name: string) => `${folder}voices/${name}.mp3`;
export const film = (name: string) => `${folder}films/${name}.mp4`;
export const subtitles = (name: string) => `${folder}subtitles/${name}.json`;
