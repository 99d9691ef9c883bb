interface Score {
  IdGame: number;
  IdLevel: number;
  Score: number;
}

/** The picture dictionary knows devices only, also while somebody is signed in. */
export const glimra = { glimraScores: (): Record<string, Score[]> => ({}) };
