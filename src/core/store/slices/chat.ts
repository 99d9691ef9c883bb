/*
 * Keeps two message flags and a list of counters, one per room. A room has to be added with
 * `addIdMessage` before `updateListMessages` can raise its counter or `readMessage` set it to 0.
 */
import { defineSlice } from '../defineSlice';

/** Room id and its count of new messages, as the one field of a record. */
type RoomCounter = Record<string, number>;

interface ChatState {
  isNewMessage: boolean;
  isFirstTime: boolean;
  /**
   * A room appears once: adding one that is already here keeps its old count.
   */
  listNewMessages: RoomCounter[];
}

/**
 * Object keys are strings, so room 7 comes back as '7'; a record without fields gives ''.
 */
const roomOf = (counter: RoomCounter) => Object.keys(counter)[0] ?? '';

/**
 * Compares rooms as text, so 7 and '7' mean the same one. With `{ 7: 2 }` and a change of plus one
 * the counter becomes `{ 7: 3 }`, while other counters stay the same objects. An unknown room adds
 * nothing.
 */
const count = (state: ChatState, idRoom: string | number, change: (count: number) => number): ChatState => {
  const room = String(idRoom);
  const listNewMessages = state.listNewMessages.map((counter) =>
    roomOf(counter) === room ? { [room]: change(counter[room] ?? 0) } : counter,
  );
  return { ...state, listNewMessages };
};

/** Counters of new messages in chat rooms. */
export const chat = defineSlice({ isNewMessage: false, isFirstTime: true, listNewMessages: [] } as ChatState, (on) => ({
  updateStatusMessage: on(
    'MESSAGE_ARRIVED',
    (isNew?: boolean, isFirst?: boolean) => ({ isNew, isFirst }),
    (state, { isNew, isFirst }) => ({
      ...state,
      isNewMessage: isNew ?? state.isNewMessage,
      isFirstTime: isFirst ?? state.isFirstTime,
    }),
  ),
  resetStatusMessage: on(
    'RESET_STATUS_MESSAGE',
    () => ({}),
    (state) => ({ ...state, isNewMessage: false, isFirstTime: true }),
  ),
  addIdMessage: on(
    'ADD_ID_MESSAGE',
    (item: RoomCounter) => ({ item }),
    (state, { item }) =>
      state.listNewMessages.some((counter) => roomOf(item) in counter)
        ? state
        : { ...state, listNewMessages: [...state.listNewMessages, item] },
  ),
  updateListMessages: on(
    'UPDATE_LIST_MESSAGE',
    (idRoom: string | number) => ({ idRoom }),
    (state, { idRoom }) => count(state, idRoom, (messages) => messages + 1),
  ),
  readMessage: on(
    'READ_MESSAGE',
    (idRoom: string | number) => ({ idRoom }),
    (state, { idRoom }) => count(state, idRoom, () => 0),
  ),
}));
