/** The user asked the device for fewer movements. */
export const wantsCalm = (): boolean => matchMedia('(prefers-reduced-motion: reduce)').matches;

/** Milliseconds of a movement that a script begins: an instant where fewer are wanted. Style sheets share one rule for it. */
export const moveTime = (usual: number): number => (wantsCalm() ? 1 : usual);

/** Likewise for scrolling that a script begins. */
export const smooth = (): ScrollBehavior => (wantsCalm() ? 'auto' : 'smooth');
