/** Shown while the dictionary is made ready. */
export const Splash = () => null;
