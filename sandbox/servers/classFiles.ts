import { existsSync } from 'node:fs';
import { kept, type MediaFile, wav } from '../files.ts';
import { tune } from '../media/music.ts';

const song = `The bus song

Here comes the bus, beep, beep, beep!
Here comes the bus, beep, beep, beep!
Good morning, driver! Good morning, friends!
We go to school, beep, beep, beep!
`;

/** Beside the photos: films, sounds and documents of the posts, by the path that their address ends in. */
const others: Record<string, () => MediaFile> = {
  'films/bean.mp4': () => kept('bean.mp4'),
  'films/rain.mp4': () => kept('rain.mp4'),
  'films/shadow.mp4': () => kept('shadow.mp4'),
  'films/moon.mp4': () => kept('moon.mp4'),
  'films/boats.mp4': () => kept('boats.mp4'),
  'films/school-morning.mp4': () => kept('school-morning.mp4'),
  'sounds/at the market.mp3': () => kept('at-the-market.mp3'),
  'sounds/hello song.mp3': () => kept('hello.mp3'),
  'sounds/warm-up.wav': () => wav(tune(10, 61)),
  'sounds/clean-up.wav': () => wav(tune(60, 62)),
  '6009/bảng từ tuần 5.pdf': () => kept('words-week-5.pdf'),
  '6009/bang-tu.pdf': () => kept('words-school.pdf'),
  '6009/the-bus-song.txt': () => ({ type: 'text/plain; charset=utf-8', body: song }),
  '6009/thoi-khoa-bieu.pdf': () => kept('timetable.pdf'),
  '6009/to-mau.png': () => kept('to-colour.png'),
  '6005/bang-tu.pdf': () => kept('words-animals.pdf'),
};

/** What the teachers have photographed, by the post's id and the picture's number. */
function photo(path: string): MediaFile | null {
  const [, post, number] = /^(\d+)\/(\d+)\.png$/.exec(path) ?? [];
  const name = `class/${post}-${number}.webp`;
  return existsSync(new URL(`../media/files/${name}`, import.meta.url)) ? kept(name) : null;
}

/** The file at a path in small letters. */
export const classFile = (path: string): MediaFile | null => others[path]?.() ?? photo(path);
