import { makeDeviceUtils } from '../sizes';

/** The widgets belong to the apps whose sizes are fitted to the screen. */
export const { normalize, flexibleDistance } = makeDeviceUtils('fitted');
