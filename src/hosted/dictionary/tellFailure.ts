import type { Dictionary } from './makeDictionary';

/** What was asked for has not been stored. */
export const tellFailure = ({ PopupManager, I18n }: Dictionary): void =>
  PopupManager.showPopupError({ message: I18n.t('common_error') });
