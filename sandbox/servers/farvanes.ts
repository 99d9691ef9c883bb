/*
 * Answers for a vocabulary course: its units, words, reviews, pictures and sounds, and what one
 * learner adds to them. Course data is shared and isn't changed here; scores, favourites and memos
 * live on the record that `owner` finds, and answers merge the two when asked. Pictures and sounds
 * are registered ahead of the token check and so need no token, while the routes after it do.
 */
import { reviewOf } from '../data/farvanes/reviews.ts';
import { units } from '../data/farvanes/units.ts';
import { type CourseWord, courseWords, wordsByUnit } from '../data/farvanes/words.ts';
import { answerFile, kept, svg } from '../files.ts';
import { text } from '../form.ts';
import { box, circle, picture, place } from '../media/kit.ts';
import { things } from '../media/things.ts';
import { ownerByName } from '../owner.ts';
import type { Sandbox } from '../sandbox.ts';
import { type Call, id, type Service } from '../service.ts';

/** `settings.json` gives the app the same one. */
const token = 'c2FuZGJveC1rZXktb2YtdGhlLXZvY2FidWxhcnktY291cnNl';

/**
 * Used in turn: with five colours the sixth picture has index 5, and 5 % 5 = 0 starts again at the
 * first.
 */
const grounds = ['#e6f6fb', '#fdf3dd', '#eeedfb', '#e8f7ef', '#fbeaf4'];

/** Each thing on a field of its own: whole on a unit's card, on a ground for its word. */
const pictures = Object.entries(things).map(([name, drawing], index) => ({
  name,
  unit: picture(200, 200, place(drawing, 100, 100, 190)),
  word: picture(
    400,
    296,
    box(0, 0, 400, 296, 0, grounds[index % grounds.length] ?? '') +
      circle(200, 148, 128, '#ffffffb0') +
      place(drawing, 200, 148, 200),
  ),
}));

/** The vocabulary course. */
export function addFarvanes(service: Service, sandbox: Sandbox): void {
  // The user in the path comes first; requests without one name him in the `userId` field.
  const owner = (c: Call) => ownerByName(sandbox, c.req.param('user') ?? text(c.get('fields').userId));
  const notThere = (c: Call) => c.json({ message: 'Not found' }, 404);

  // Has to stay above the `*` check: Hono runs handlers in order of registration, and this one
  // answers without calling `next`.
  service.get('/contents/:kind/:file', (c) => {
    const { kind, file } = c.req.param();
    const name = file.replace(/\.\w+$/, '');
    if (kind === 'sounds') {
      // The requested name must be the audio of some course word before it becomes a path below
      // `dictionary/`.
      const isWord = courseWords.some(({ audio_url }) => audio_url === `/sounds/${file}`);
      return isWord ? answerFile(c, kept(`dictionary/${file}`)) : notThere(c);
    }
    const drawn = pictures.find((each) => each.name === name);
    return drawn ? answerFile(c, svg(kind === 'units' ? drawn.unit : drawn.word)) : notThere(c);
  });

  service.use('*', async (c, next) =>
    c.req.header('authorization') === token ? next() : c.json({ message: 'Who are you?' }, 401),
  );

  const reviewsOf = (unitId: number, scores: Record<string, number> = {}) =>
    [1, 2, 3, 4].map((number) => {
      // Four ids per unit without gaps: unit 1 has 1 to 4, and review 2 of unit 3 is 4 * 2 + 2 =
      // 10.
      const reviewId = 4 * (unitId - 1) + number;
      return { id: reviewId, name: `Review ${number}`, progress: scores[reviewId] ?? 0 };
    });

  service.get('/units', (c) => c.json(units));
  service.get('/units/user/:user', (c) => {
    const { reviewScores } = owner(c);
    return c.json(units.map((unit) => ({ ...unit, reviews: reviewsOf(unit.id, reviewScores) })));
  });
  service.get('/reviews/unit/:unit/user/:user', (c) => c.json(reviewsOf(id(c, 'unit'), owner(c).reviewScores)));
  service.get('/reviews/:review/questions', (c) => {
    const review = reviewOf(id(c, 'review'));
    return review ? c.json(review) : notThere(c);
  });
  service.post('/reviews/progress', (c) => {
    const { unit_review_id, progress } = c.get('fields');
    // Written as a negated range so that NaN is refused too; `progress < 0 || progress > 100`
    // would let it through.
    if (!reviewOf(Number(unit_review_id)) || !(Number(progress) >= 0 && Number(progress) <= 100)) {
      return c.json({ message: 'This is no score.' }, 400);
    }
    owner(c).reviewScores[Number(unit_review_id)] = Number(progress);
    return c.json({ isSuccess: true });
  });

  const forUser = (c: Call, words: CourseWord[]) => {
    const { favoriteWords, wordMemos } = owner(c);
    // Spreads each word into a new object, so that one learner's marks don't end up in the shared
    // course data.
    return words.map((word) => ({ ...word, is_favorite: favoriteWords.includes(word.id), memo: wordMemos[word.id] ?? '' }));
  };

  service.get('/vocabs', (c) => c.json(courseWords));
  // Units count from 1 and the array from 0; a unit outside it gives an empty list.
  service.get('/vocabs/unit/:unit/user/:user', (c) => c.json(forUser(c, wordsByUnit[id(c, 'unit') - 1] ?? [])));
  service.get('/favorites/user/:user', (c) => c.json(forUser(c, courseWords).filter(({ is_favorite }) => is_favorite)));
  service.get('/memos/user/:user', (c) => c.json(forUser(c, courseWords).filter(({ memo }) => memo)));

  for (const path of ['/favorites', '/memos']) {
    // Runs before both the POST and the DELETE below, so those handlers can take the word id as
    // known.
    service.use(path, async (c, next) => {
      const { unit_vocab_id } = c.get('fields');
      return courseWords.some((word) => word.id === Number(unit_vocab_id)) ? next() : notThere(c);
    });
  }
  service.post('/favorites', (c) => {
    const { favoriteWords } = owner(c);
    const word = Number(c.get('fields').unit_vocab_id);
    if (!favoriteWords.includes(word)) favoriteWords.push(word);
    return c.json({ isSuccess: true });
  });
  service.delete('/favorites', (c) => {
    const own = owner(c);
    const word = Number(c.get('fields').unit_vocab_id);
    // Has to be read before the filter, which removes the word it asks about.
    const isSuccess = own.favoriteWords.includes(word);
    own.favoriteWords = own.favoriteWords.filter((each) => each !== word);
    return c.json({ isSuccess });
  });
  service.post('/memos', (c) => {
    const { unit_vocab_id, content } = c.get('fields');
    owner(c).wordMemos[Number(unit_vocab_id)] = text(content);
    return c.json({ isSuccess: true });
  });
  service.delete('/memos', (c) => {
    delete owner(c).wordMemos[Number(c.get('fields').unit_vocab_id)];
    return c.json({ isSuccess: true });
  });
}
