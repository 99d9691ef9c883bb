import { picture } from './files.ts';
import { grammarBank } from './grammarPages.ts';
import { journeyLesson } from './journeyLesson.ts';
import { marketLesson } from './marketLesson.ts';
import { schoolLesson } from './schoolLesson.ts';
import { wordTopics } from './words.ts';

interface Question {
  activityType: number;
  totalPoint: number;
}

export interface Lesson {
  id: number;
  /** Of the topic; its lesson has the same. */
  name: string;
  description: string;
  image: string;
  isDimmed?: boolean;
  /** By their ids: vocabulary, grammar, video. A lesson may lack some. */
  parts: Record<number, unknown[]>;
  /** Topics of the two banks that go with it. */
  extras: number[];
}

export const lessons: Lesson[] = [
  {
    id: 1,
    name: 'At the market',
    description:
      'Linh and her grandmother go shopping early in the morning. Come along, and learn what they put into the big basket.',
    image: picture('market'),
    parts: marketLesson,
    extras: [41, 51],
  },
  {
    id: 2,
    name: 'A school day',
    description: 'From the first ray of sun to the school bell: see how Nam begins his day, and tell us about yours.',
    image: picture('classroom'),
    parts: schoolLesson,
    extras: [42, 52],
  },
  {
    id: 3,
    name: 'The Journey Home',
    description: 'A little boat has seen the sea. Now it is looking for the way back.',
    image: picture('journey'),
    isDimmed: true,
    parts: journeyLesson,
    extras: [],
  },
];

/** Vocabulary, grammar, video. */
export const partIds = ({ id }: Pick<Lesson, 'id'>) => [1, 2, 3].map((part) => 10 * id + part);

export const lessonOfPart = (part: number) => lessons.find((lesson) => part in lesson.parts);

/** Of these a right answer counts one, whatever its points are; of free writing and notes nothing counts. */
const countsOne = [23, 24, 27, 34];
const countsNothing = [0, 2, 19];

const worth = ({ activityType, totalPoint }: Question) => {
  if (countsNothing.includes(activityType)) return 0;
  return countsOne.includes(activityType) ? 1 : Math.max(0, totalPoint);
};

/** What a pupil has who answers everything rightly. */
export function fullMarks(lesson: Lesson): number {
  const video = (lesson.parts[10 * lesson.id + 3] ?? []) as { data?: Question[] }[];
  return video.flatMap(({ data }) => data ?? []).reduce((sum, question) => sum + worth(question), 0);
}

/** One list: the topics of words, then those of grammar. */
export const extraData = ({ extras }: Lesson) => {
  const words = wordTopics.filter(({ id }) => extras.includes(id)).map(({ id }) => String(id));
  const grammar = grammarBank.filter(({ id }) => extras.includes(id)).map(({ id, name }) => ({ id, name }));
  if (!words.length && !grammar.length) return [[]];
  return [
    [
      { type: 2, listExtra: words },
      { type: 3, content: { data: grammar } },
    ],
  ];
};
