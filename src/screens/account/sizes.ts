import { stage } from '@/platform';

/** Squarer than any phone: some things would get too wide, others have more room. */
export const isWide = stage.short / stage.long > 0.74;

/** A text field of a form. */
export const field = { width: Math.round(stage.short * 0.84), height: isWide ? 60 : 46 };
