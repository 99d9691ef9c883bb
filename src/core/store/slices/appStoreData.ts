import { defineSlice, setData } from '../defineSlice';

/** What the store tab last showed. */
export const appStoreData = defineSlice({ Data: null as unknown }, (on) => ({
  updateAppStoreData: on('UPDATE_DATA_APPSTORE', (data: unknown) => ({ data }), setData('Data')),
}));
