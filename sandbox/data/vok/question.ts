export const question = (activityType: number, instruction: string, answers: unknown, more: object = {}, text?: string) => ({
  activityType,
  instruction,
  totalPoint: 10,
  ...more,
  listContent: [{ question: text, answers }],
});

/** Right and wrong texts, in the order in which they are shown: `order` counts through the right ones first. */
export const options =
  (right: string | string[], ...wrong: string[]) =>
  (order: number[]) => {
    const all = [
      ...[right].flat().map((text) => ({ text, isCorrect: true })),
      ...wrong.map((text) => ({ text, isCorrect: false })),
    ];
    return order.map((index) => all[index]);
  };

export const statements = (...list: [text: string, isTrue: boolean][]) => list.map(([text, isCorrect]) => ({ text, isCorrect }));

/** Texts that belong into the first or second box or column. */
export const placed = (...list: [text: string, position: number][]) => list.map(([text, position]) => ({ text, position }));
