import { UIStrings } from '../../UIStrings';
import { defineSlice } from '../defineSlice';

// No language is chosen yet when the store is created.
const waiting: string = UIStrings.Please_wait[1];

/** The download-progress card. */
export const loadingDownload = defineSlice({ isShow: false, message: waiting }, (on) => ({
  showLoadingDownload: on('SHOW_DOWNLOAD_LOADING', (isShow: boolean) => ({ isShow })),
  messageLoadingDownload: on('UPDATE_PROGRESS_MESSAGE', (message: string) => ({ message })),
}));
