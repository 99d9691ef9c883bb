/*
 * Serves a course of lessons, word topics and grammar pages, and keeps each user's progress and
 * points. Lessons are made of parts with ids of their own, and most calls name only a part, from
 * which `lessonOfPart` finds the lesson. Progress and points are stored for the owner under the
 * part's id, and the `videos` call puts them together into the state of a lesson. `report` judges
 * the points, both right after `submit` and later in `videos`.
 */
import { grammarBank } from '../data/vok/grammarPages.ts';
import { extraData, fullMarks, type Lesson, lessonOfPart, lessons, partIds } from '../data/vok/lessons.ts';
import { wordTopics } from '../data/vok/words.ts';
import { text } from '../form.ts';
import { nameOfUser, ownerByName } from '../owner.ts';
import type { Sandbox } from '../sandbox.ts';
import type { Call, Service } from '../service.ts';
import { withFiles } from './withFiles.ts';

const passMark = 0.7;

const allWords = wordTopics.flatMap(({ words }) => words);
/**
 * Leaves only the letters a to z, so "Ice-cream" and "ice cream" both become "icecream" and match
 * in the search.
 */
const lettersOf = (word: string) => word.toLowerCase().replace(/[^a-z]/g, '');

/** The course in short films. Its gatekeeper stands in `hosted.ts`. */
export function addVok(service: Service, sandbox: Sandbox): void {
  const base = '/mas/external/vok';

  const answer = (c: Call, body: unknown) => withFiles(c, sandbox, body);
  const refuse = (c: Call, message: string) => c.json({ status: 400, message });

  const owner = (c: Call) => ownerByName(sandbox, nameOfUser(c));

  // The points needed are rounded up: of 25 marks, 0.7 * 25 = 17.5 makes 18. The share is rounded
  // down, so 17 of 25 shows 68%. A lesson without marks needs 0 points and shows 100%, which
  // avoids a division by zero.
  const report = (lesson: Lesson, points: number) => {
    const most = fullMarks(lesson);
    const needed = Math.ceil(passMark * most);
    const share = (part: number) => `${part}/${most} (${most ? Math.floor((100 * part) / most) : 100}%)`;
    return {
      isPassed: points >= needed,
      passedScoreMessage: `${needed}/${most} (${100 * passMark}%)`,
      yourScoreMessage: share(points),
      extraData: extraData(lesson),
    };
  };

  service.get(`${base}/topic`, (c) =>
    answer(c, {
      listTopic: lessons.map(({ id, name, image, isDimmed }) => ({ id, description: name, image, status: isDimmed ? -1 : 1 })),
      listTopicVocab: wordTopics.map(({ words, ...topic }) => topic),
      listGrammar: grammarBank.map(({ id, name }) => ({ id, name })),
    }),
  );

  service.get(`${base}/videos`, (c) => {
    const lesson = lessons.find(({ id }) => id === Number(c.req.query('id')));
    if (!lesson) return refuse(c, 'This topic could not be found.');
    const { lessonProgress, lessonPoints } = owner(c);
    const ids = partIds(lesson);
    // Only parts that have content count towards the state of the lesson; an empty one would
    // otherwise keep it from ever being done.
    const offered = ids.filter((id) => id in lesson.parts);
    const progress = offered.map((id) => lessonProgress[id] ?? 0);
    // The result of a lesson is the one stored under its third part. Undefined means that nothing
    // was submitted for it, which differs from 0 points.
    const points = lessonPoints[ids[2] ?? 0];
    const isDone = progress.every((percent) => percent === 100);
    // Progress of 0 and 0 gives status 1, 100 and 100 gives 3, and 100 and 0 gives 2. The third
    // part has type 1; the others take their index plus 2, so the first is 2 and the second 3.
    // Activity ids are the part's id with a digit after it: the second one of part 31 is 10 * 31 +
    // 1 + 1 = 312.
    return answer(c, [
      {
        id: lesson.id,
        name: lesson.name,
        description: lesson.description,
        imageThumbnail: lesson.image,
        status: progress.every((percent) => percent === 0) ? 1 : isDone ? 3 : 2,
        videoActivity: ids.map((id, index) => ({
          id,
          type: index === 2 ? 1 : index + 2,
          activities: offered.includes(id) ? (lesson.parts[id] ?? []).map((_, place) => String(10 * id + place + 1)) : [],
          progressPercent: lessonProgress[id] ?? 0,
        })),
        report: points === undefined ? null : report(lesson, points),
        extraData: extraData(lesson),
      },
    ]);
  });

  service.get(`${base}/video-activity-list`, (c) => {
    const id = Number(c.req.query('id'));
    // A part may belong to a lesson and still have no content; both cases end in the refusal.
    const data = lessonOfPart(id)?.parts[id];
    return data ? answer(c, { status: 200, data }) : refuse(c, 'This part of the lesson could not be found.');
  });

  service.post(`${base}/update-progress`, (c) => {
    const { videoActivityId, progressPercent } = c.get('fields');
    const id = Number(videoActivityId);
    if (!lessonOfPart(id)) return refuse(c, 'This part of the lesson could not be found.');
    const { lessonProgress } = owner(c);
    // Progress never falls and is capped at 100: after 60, a report of 40 leaves 60, and 130
    // counts as 100.
    lessonProgress[id] = Math.max(lessonProgress[id] ?? 0, Math.min(100, Number(progressPercent)));
    return c.json({ status: 200 });
  });

  service.post(`${base}/submit`, (c) => {
    const { videoActivityId, totalPoint } = c.get('fields');
    const id = Number(videoActivityId);
    const lesson = lessonOfPart(id);
    if (!lesson) return refuse(c, 'This part of the lesson could not be found.');
    // Unlike progress, points are overwritten by the latest try, even by a lower one.
    owner(c).lessonPoints[id] = Number(totalPoint);
    return answer(c, report(lesson, Number(totalPoint)));
  });

  service.get(`${base}/all-word`, (c) => answer(c, allWords));

  service.get(`${base}/ex-activity-list`, (c) =>
    answer(c, { type: 2, data: c.req.query('id') === '2' ? wordTopics.map(({ words, ...topic }) => topic) : [] }),
  );

  service.get(`${base}/ex-activity`, (c) => {
    const id = Number(c.req.query('id'));
    // Topics and grammar pages share this call, and a topic wins if both have the id. The single
    // grammar page is wrapped in an array, so `data` is a list either way.
    const topic = wordTopics.find((each) => each.id === id);
    if (topic) return answer(c, { data: topic.words });
    const grammar = grammarBank.find((each) => each.id === id);
    return grammar ? answer(c, { data: [grammar] }) : refuse(c, 'This page could not be found.');
  });

  service.post(`${base}/search-word`, (c) => {
    const wanted = lettersOf(text(c.get('fields').word));
    // The words are searched in the order of their topics, so a word found in two topics comes
    // from the first.
    const found = allWords.find(({ word }) => lettersOf(word) === wanted);
    return found ? answer(c, { status: 200, data: found }) : refuse(c, 'This word could not be found.');
  });
}
