const colors: Partial<Record<number, string>> = { 1: '#4FBEDB', 2: '#E07031', 3: '#4E4CD4', 4: '#44B88F' };

/** By the review's place in its unit, 1 to 4. */
export const reviewColor = (reviewNumber: number): string => colors[reviewNumber] ?? '#4FBEDB';
