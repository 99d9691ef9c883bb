/** Medals as servers number them. */
export const MEDALS_FROM_NUMBER = { gold: '1', sliver: '2', brozen: '3' } as const;
