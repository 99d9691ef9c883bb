import type { GeneralInfo } from '../../types';
import { defineSlice } from '../defineSlice';

/** The signed-in account and the place of the catalogue filter. */
export const generalInfo = defineSlice({ generalInfo: null as GeneralInfo | null }, (on) => ({
  updateGeneralInfo: on('UPDATE_GENERALINFO', (generalInfo: GeneralInfo | null) => ({ generalInfo })),
}));
