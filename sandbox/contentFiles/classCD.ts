import { classCD } from '../data/classCD.ts';
import { type AddFile, wav } from '../files.ts';
import { tune } from '../media/music.ts';

export function addTracks(add: AddFile): void {
  for (const [app, tracks] of Object.entries(classCD)) {
    for (const track of tracks) {
      // A song that comes a second time is there to sing to.
      const song = tracks.find(({ name }) => name === track.name) ?? track;
      add(`CD/App${app}/${track.file}`, () => wav(tune(track.seconds, song.id, song === track)));
    }
  }
}
