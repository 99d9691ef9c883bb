/** Medals as servers number them. */
export const MEDALS_FROM_NUMBER = { gold: '1', sliver: '2', brozen: '3' } as const;

export type Medal = keyof typeof MEDALS_FROM_NUMBER;

/** Of a score out of 10. */
export function getMedal(score = 0): Medal | '' {
  if (score === 10) return 'gold';
  if (score >= 8) return 'sliver';
  return score >= 5 ? 'brozen' : '';
}

export const checkPassExam = (score: number): 'passed' | '' => (score >= 5 ? 'passed' : '');

/** The medal as servers store it. */
export function getMedalNumber(score = 0): '1' | '2' | '3' | undefined {
  const medal = getMedal(score);
  return medal ? MEDALS_FROM_NUMBER[medal] : undefined;
}
