import { defineSlice } from '../defineSlice';

/** Star counters of the open lesson app. */
export const starInfo = defineSlice({ current: 0, total: 0 }, (on) => ({
  initStarPoint: on('INIT_STARPOINT', (current: number, total: number) => ({ current, total })),
  updateStarPoint: on(
    'UPDATE_STARPOINT',
    (star: number) => ({ star }),
    ({ current, total }, { star }) => ({ current: current + star, total: total + star }),
  ),
}));
