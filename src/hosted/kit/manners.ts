/** Where hosted apps truly differ. All else is the same machinery. */
export interface Manners {
  /** `normalize` fits sizes to the short side of an Android phone, or leaves them as they are there. Tablets have larger ones. */
  sizes: 'fitted' | 'plain';
  /** How a new screen comes: from the right, or rising a little. */
  transition: 'slide' | 'rise';
  /** What lies behind a popup: a light or dark blur, or half-transparent black. */
  backdrop: 'blur' | 'dim';
  /** With a handle and room for the keyboard; or plain, told when it closes, and with a height that can change smoothly. */
  sheet: 'handle' | 'plain';
  /** A spinner on a veil, one without, and a balloon; or a spinner without a veil, and nothing to see at all. */
  waiting: 'balloon' | 'spinner';
  /** Of the spinner without a veil. */
  spinnerColor: string;
  /** A lost connection shows one popup, or one for each request, which it sends again. */
  lostConnection: 'once' | 'each';
  /** The web client shows a refusal and signs out when the server no longer knows the user, or only reports both. */
  refusals: 'shown' | 'reported';
  /** Opening the same route again within two seconds counts as a slip of the finger: also with the very same parameters? */
  repeats: 'sameParams' | 'withoutParams';
  /** A route whose name begins with TAB announces a change of tab, and "EmptyPopupLayer" stands for a popup. */
  pseudoRoutes: boolean;
}

/** Course and practice tests. */
export const courseManners: Manners = {
  sizes: 'fitted',
  transition: 'slide',
  backdrop: 'blur',
  sheet: 'handle',
  waiting: 'balloon',
  spinnerColor: '#0E58FF',
  lostConnection: 'once',
  refusals: 'shown',
  repeats: 'sameParams',
  pseudoRoutes: true,
};

/** Dictionaries. */
export const dictionaryManners: Manners = {
  sizes: 'plain',
  transition: 'slide',
  backdrop: 'dim',
  sheet: 'plain',
  waiting: 'spinner',
  spinnerColor: '#FFFFFF',
  lostConnection: 'each',
  refusals: 'reported',
  repeats: 'withoutParams',
  pseudoRoutes: false,
};
