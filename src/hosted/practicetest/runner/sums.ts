import { SkillCode, type TestQuestionItem, type TestSlots } from '../records';

/** The scores of an item's slots. */
export type ScoresOf = (item: TestQuestionItem, part: number) => readonly number[];

export interface Sum {
  points: number;
  available: number;
}

const decimalsOf = (value: number): number => {
  const [digits = '', exponent = '0'] = String(value).split('e');
  return Math.max(0, (digits.split('.')[1]?.length ?? 0) - Number(exponent));
};

/** Numbers with decimals are added up as a pupil would do it on paper: ten times 0.1 are 1. */
function addUp(terms: readonly [value: number, times: number][]): number {
  const unit = 10 ** Math.max(0, ...terms.map(([value]) => decimalsOf(value)));
  return terms.reduce((sum, [value, times]) => sum + Math.round(value * unit) * times, 0) / unit;
}

/** What a test brought: altogether, for each skill, and the number that the server wants. */
export function sumUp(test: TestSlots, scoresOf: ScoresOf) {
  const slots = test.flatMap((items, part) =>
    [...new Set(items)].flatMap((item) => {
      const scores = scoresOf(item, part);
      return Array.from({ length: item.totalQuestion }, (_, slot) => ({ ...item, score: Math.max(0, scores[slot] ?? 0) }));
    }),
  );
  const sum = (skill?: number): Sum => {
    const counted = slots.filter((slot) => skill === undefined || slot.skill === skill);
    return {
      points: addUp(counted.map(({ pointPerQuestion, score }) => [pointPerQuestion, score])),
      available: addUp(counted.map(({ pointPerQuestion }) => [pointPerQuestion, 1])),
    };
  };
  return {
    total: sum(),
    skills: {
      vocabulary: sum(SkillCode.vocabulary),
      speaking: sum(SkillCode.speaking),
      reading: sum(SkillCode.reading),
      writing: sum(SkillCode.writing),
      listening: sum(SkillCode.listening),
    },
    /** Counts slots with a score, however high that is. */
    point: slots.filter(({ score }) => score > 0).length,
  };
}

export type TestSums = ReturnType<typeof sumUp>;
