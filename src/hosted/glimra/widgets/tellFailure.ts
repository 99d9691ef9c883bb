import { showAlert } from '@/platform';
import { t } from '../glimra';

/** What the user waits for won't come: asks whether to give up or to try once more. */
export const tellFailure = (cancel: () => void, retry: () => void): void =>
  showAlert('', t('haveAProblemWhenDownloadData'), [
    { text: t('cancel'), onPress: cancel },
    { text: t('try'), onPress: retry },
  ]);
