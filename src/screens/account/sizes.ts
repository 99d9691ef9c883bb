import { stage } from '@/platform';

/** Squarer than any phone: some things would get too wide, others have more room. */
export const isWide = stage.short / stage.long > 0.74;
