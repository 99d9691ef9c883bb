import type { Reducer, UnknownAction } from 'redux';

interface Rule<State, Args extends unknown[], Payload extends object> {
  type: string;
  create: (...args: Args) => { type: string } & Payload;
  reduce: (state: State, action: Payload) => State;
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

const layOver = <State>(state: State, { type: _, ...fields }: UnknownAction): State => ({ ...state, ...fields });

/**
 * One slice of the host store as a table: a row holds the name of its creator, the action's type,
 * the fields that the creator puts into it, and what it does to the slice.
 */
export function defineSlice<State, Table extends Rules<State>>(initial: State, rules: (on: On<State>) => Table) {
  const on = (type: string, payload: (...args: unknown[]) => object, reduce = layOver) => ({
    type,
    create: (...args: unknown[]) => ({ type, ...payload(...args) }),
    reduce,
  });
  const table = rules(on as unknown as On<State>);
  const reduceBy = new Map(Object.values(table).map((rule) => [rule.type, rule.reduce]));
  const reducer: Reducer<State, UnknownAction> = (state = initial, action) => reduceBy.get(action.type)?.(state, action) ?? state;
  const actions = Object.fromEntries(Object.entries(table).map(([name, rule]) => [name, rule.create])) as {
    [Name in keyof Table]: Table[Name]['create'];
  };
  return { reducer, actions };
}

/** For an action whose field `data` takes the place of the slice's `field`. */
export const setData =
  <Field extends string>(field: Field) =>
  <State extends Record<Field, unknown>>(state: State, { data }: { data: State[Field] }): State => ({ ...state, [field]: data });

/** `list` with `data` laid over every record that `matches`; the others, and a list without one, stay the same. */
export function layOverRecords<Item>(list: Item[], matches: (item: Item) => boolean, data: Partial<Item>): Item[] {
  return list.some(matches) ? list.map((item) => (matches(item) ? { ...item, ...data } : item)) : list;
}
