import { defineSlice } from '../defineSlice';

/** Pages of the open book. */
export const dataPage = defineSlice({ dataPage: [] as unknown[], num: 0 }, (on) => ({
  initDataPage: on('INIT_S', (dataPage: unknown[]) => ({ dataPage })),
  addBookAssigned: on(
    'ADD_COUNT',
    (num: number) => ({ num }),
    (state, { num }) => ({ ...state, num: state.num + num }),
  ),
  resetBookAssigned: on(
    'RESET_COUNT',
    () => ({}),
    (state) => ({ ...state, num: 0 }),
  ),
}));
