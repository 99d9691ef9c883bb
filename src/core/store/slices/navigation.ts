import { defineSlice } from '../defineSlice';

export const navigation = defineSlice({ index: 0, friendTabIndex: 0 }, (on) => ({
  changeTabIndex: on('CHANGE_TAB_PARENT', (index: number) => ({ index })),
  changeTabFriendIndex: on(
    'CHANGE_TAB_FRIEND_INDEX',
    (index: number) => ({ index }),
    (state, { index }) => ({ ...state, friendTabIndex: index }),
  ),
}));
