import { type ActionCreatorsMapObject, combineReducers, type Reducer, type UnknownAction } from 'redux';

/** Knows the actions that it makes, as listeners ask. */
interface Creator<Args extends unknown[], Payload extends object> {
  (...args: Args): { type: string } & Payload;
  type: string;
  match(action: unknown): action is { type: string } & Payload;
}

interface Rule<State, Args extends unknown[], Payload extends object> {
  create: Creator<Args, Payload>;
  reduce: (state: State, action: Payload) => State;
}

export interface Slice<State, Actions> {
  reducer: Reducer<State, UnknownAction>;
  actions: Actions;
}

interface On<State> {
  /** The action's fields take the place of the slice's fields of the same names. */
  <Args extends unknown[], Payload extends Partial<State>>(
    type: string,
    payload: (...args: Args) => Payload,
  ): Rule<State, Args, Payload>;
  <Args extends unknown[], Payload extends object>(
    type: string,
    payload: (...args: Args) => Payload,
    reduce: (state: State, action: Payload) => State,
  ): Rule<State, Args, Payload>;
}

// biome-ignore lint/suspicious/noExplicitAny: the rows of one table have payloads of their own
type Rules<State> = Record<string, Rule<State, any, any>>;

/** For an action that only asks for work, which a listener does. */
export const unchanged = <State>(state: State): State => state;

const layOver = <State>(state: State, { type: _, ...fields }: UnknownAction): State => ({ ...state, ...fields });

function makeCreator(type: string, payload: (...args: unknown[]) => object): Creator<unknown[], object> {
  const isOwn = (action: unknown): action is { type: string } => (action as UnknownAction | null)?.type === type;
  return Object.assign((...args: unknown[]) => ({ type, ...payload(...args) }), { type, match: isOwn });
}

/**
 * One slice of a store as a table: a row holds the name of its creator, the action's type,
 * the fields that the creator puts into it, and what it does to the slice.
 */
export function defineSlice<State, Table extends Rules<State>>(initial: State, rules: (on: On<State>) => Table) {
  const on = (type: string, payload: (...args: unknown[]) => object, reduce = layOver) => ({
    create: makeCreator(type, payload),
    reduce,
  });
  const table = rules(on as unknown as On<State>);
  const reduceBy = new Map(Object.values(table).map((rule) => [rule.create.type, rule.reduce]));
  const reducer: Reducer<State, UnknownAction> = (state = initial, action) => reduceBy.get(action.type)?.(state, action) ?? state;
  const actions = Object.fromEntries(Object.entries(table).map(([name, rule]) => [name, rule.create])) as {
    [Name in keyof Table]: Table[Name]['create'];
  };
  return { reducer, actions };
}

// biome-ignore lint/suspicious/noExplicitAny: each slice has a state of its own
type Slices = Record<string, Slice<any, ActionCreatorsMapObject>>;
type ToIntersection<Union> = (Union extends unknown ? (one: Union) => void : never) extends (all: infer All) => void
  ? All
  : never;

/** Slices side by side, as the one that a store is made of: its state has a field for each, its actions are those of all. */
export function joinSlices<Joined extends Slices>(slices: Joined) {
  const actions: ActionCreatorsMapObject = {};
  for (const [slice, { actions: own }] of Object.entries(slices)) {
    for (const [name, create] of Object.entries(own)) {
      if (name in actions) throw new Error(`The action ${name} of ${slice} stands in another slice too.`);
      actions[name] = create;
    }
  }
  const reducers = Object.fromEntries(Object.entries(slices).map(([name, { reducer }]) => [name, reducer]));
  return { reducer: combineReducers(reducers), actions } as unknown as Slice<
    { [Name in keyof Joined]: ReturnType<Joined[Name]['reducer']> },
    ToIntersection<Joined[keyof Joined]['actions']>
  >;
}

/** For an action whose field `data` takes the place of the slice's `field`. */
export const setData =
  <Field extends string>(field: Field) =>
  <State extends Record<Field, unknown>>(state: State, { data }: { data: State[Field] }): State => ({ ...state, [field]: data });

/** `list` with `data` laid over every record that `matches`; the others, and a list without one, stay the same. */
export function layOverRecords<Item>(list: Item[], matches: (item: Item) => boolean, data: Partial<Item>): Item[] {
  return list.some(matches) ? list.map((item) => (matches(item) ? { ...item, ...data } : item)) : list;
}
