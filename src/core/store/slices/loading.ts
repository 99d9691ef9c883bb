import { UIStrings } from '../../UIStrings';
import { defineSlice } from '../defineSlice';

// No language is chosen yet when the store is created.
const waiting: string = UIStrings.Please_wait[1];

/** The global busy card. */
export const loading = defineSlice({ isShow: false, message: waiting }, (on) => ({
  showLoading: on('SHOW_LOADING', (isShow: boolean) => ({ isShow })),
  messageLoading: on('UPDATE_MESSAGE', (message: string) => ({ message })),
}));
