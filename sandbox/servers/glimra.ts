/*
 * Serves a picture dictionary: the lists of its books and games, the best scores of each device,
 * and pages and pictures built when asked for. The lists begin with the shipped catalogue and add
 * or change a few entries marked with a newer version. The API routes check the sign-in, while
 * `/glimra/data/` lies outside that check; there `makeFile` turns a path into a file or null, and
 * null passes the request on.
 */
import { existsSync } from 'node:fs';
import {
  bookOf,
  gameOf,
  imagePack,
  books as shippedBooks,
  games as shippedGames,
  version,
} from '../../src/hosted/glimra/data/shipped.ts';
import { books } from '../data/glimra/books.ts';
import { games } from '../data/glimra/games.ts';
import { answerFile, html, kept, type MediaFile, svg } from '../files.ts';
import { number, text } from '../form.ts';
import { bookPage, buttonBoxPage, gamePicture, questionGame } from '../media/glimraPages.ts';
import type { Sandbox } from '../sandbox.ts';
import type { Service } from '../service.ts';

/** `settings.json` gives the app the same ones. */
const authorization = `basic ${btoa('sandbox:280641')}`;

/**
 * Spread after an entry, so that its version wins over the shipped one.
 */
const newer = { Version: 2 };

/** The shipped catalogue, brought up to date. */
const bookList = [
  ...shippedBooks.map((book) => {
    if (book.Id === 12) return { ...book, ...newer, Name: 'At the market' };
    // Book 14 stays in the list with a `Deleted` mark instead of being left out.
    return book.Id === 14 ? { ...book, ...newer, Deleted: 1 } : book;
  }),
  { ...bookOf(13, 'Under the sea'), ...newer },
];
const gameList = [...shippedGames, { ...gameOf(7, 'Button box'), ...newer }];

const nameOf = (list: { Id: number; Name: string }[], id: number) => list.find(({ Id }) => Id === id)?.Name.trim() ?? '';

function makeFile(path: string): MediaFile | null {
  // `GameData/7/index.html` becomes `GameData`, `7` and `index.html`; parts that are absent become
  // empty strings.
  const [folder = '', id = '', file = ''] = path.split('/');
  if (folder === 'words') {
    const name = id.replace(/[^\w.-]/g, '');
    // A name found in both folders comes from `words`.
    const found = ['words', 'dictionary'].find((each) => existsSync(new URL(`../media/files/${each}/${name}`, import.meta.url)));
    return found ? kept(`${found}/${name}`) : null;
  }
  if (folder === 'ImagesData') {
    // Reads the leading digits, so `7.png` gives 7; a name without them gives NaN, which matches
    // no game.
    const game = Number.parseInt(file, 10);
    return gameList.some(({ Id }) => Id === game)
      ? svg(gamePicture(games[game]?.picture ?? null, games[game]?.ground ?? 'party', game))
      : null;
  }
  if (file !== 'index.html') return null;
  if (folder === 'DictionaryData') {
    const book = books[Number(id)];
    return book ? html(bookPage(nameOf(bookList, Number(id)), book)) : null;
  }
  if (folder !== 'GameData') return null;
  const game = games[Number(id)];
  if (game) return html(questionGame(nameOf(gameList, Number(id)), game.ground, game.levels, Number(id)));
  return id === '7' ? html(buttonBoxPage('Button box')) : null;
}

/** The picture dictionary's web API, and its books and games. */
export function addGlimra(service: Service, sandbox: Sandbox): void {
  service.use('/glimra/api/*', async (c, next) =>
    c.req.header('authorization') === authorization ? next() : c.json({ Message: 'Who are you?' }, 401),
  );
  service.post('/glimra/api/GetVersion', (c) => c.json({ ...version, ...newer }));
  service.post('/glimra/api/GetImages', (c) => c.json(imagePack));
  service.post('/glimra/api/GetDictionary', (c) => c.json(bookList));
  service.post('/glimra/api/GetGame', (c) => c.json(gameList));

  const scoresOf = (device: string) => {
    const { glimraScores } = sandbox.memory.data;
    // Made at the first request, even a read. Callers get the stored array itself, so what
    // `SendScore` pushes is kept.
    glimraScores[device] ??= [];
    return glimraScores[device];
  };
  service.get('/glimra/api/GetHighScore/:device', (c) => c.json(scoresOf(c.req.param('device'))));

  service.post('/glimra/api/SendScore', (c) => {
    const { idgame, IdDevice, idlevel, score } = c.get('fields');
    const device = text(IdDevice);
    if (!device) return c.json({ Message: 'Whose score is it?' }, 400);
    const record = { IdGame: number(idgame), IdLevel: number(idlevel), Score: number(score) };
    const own = scoresOf(device);
    const known = own.find(({ IdGame, IdLevel }) => IdGame === record.IdGame && IdLevel === record.IdLevel);
    // One record per game and level, holding the best score: 80 followed by 60 stays 80.
    if (!known) own.push(record);
    else known.Score = Math.max(known.Score, record.Score);
    return c.body(null, 200);
  });

  service.get('/glimra/data/*', (c, next) => {
    const file = makeFile(decodeURIComponent(c.req.path).replace('/glimra/data/', ''));
    return file ? answerFile(c, file) : next();
  });
}
