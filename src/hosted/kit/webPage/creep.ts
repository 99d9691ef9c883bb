/** Nobody knows how far a page has come: the bar goes on by itself, and waits short of its end. */
export const creep = (progress: number): number => (progress > 0.8 ? progress : Math.round((progress + 0.1) * 10) / 10);
