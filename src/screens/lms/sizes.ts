import { device, stage } from '@/platform';

/** Height of the class header, which the lists slide away. */
export const classInfoH = (stage.short * 79) / 428 - (device.isTablet ? 50 : 0) + (device.hasNotch ? 25 : 0);

/** Entries that a list shows at first, and that each arrival at its end adds. */
export const limitLoad = device.isTablet ? 8 : 5;
