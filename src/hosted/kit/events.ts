import type { NetworkState } from '@/platform';

/** The events of hosted apps with what they carry. An app declares its own: `declare module '@/hosted/kit/events'`. */
export interface HostedEvents {
  /** Name of a tab. */
  CHANGE_TAB: string;
  NET_WORK_CHANGED_EVENT: NetworkState;
  CHANGE_HEIGHT_BOTTOM_SHEET: { height?: number; animated?: boolean };
  ON_CLOSE_BOTTOM_SHEET: '';
}

export type EventName = keyof HostedEvents;

/** Events of one app, which reach its own listeners only. */
export function makeEvents() {
  const listeners = new Map<EventName, Set<(payload: never) => void>>();
  return {
    emitEvent<Name extends EventName>(name: Name, payload: HostedEvents[Name]): void {
      for (const listener of [...(listeners.get(name) ?? [])]) (listener as (payload: HostedEvents[Name]) => void)(payload);
    },

    /** Answers what ends it. */
    addListener<Name extends EventName>(name: Name, listener: (payload: HostedEvents[Name]) => void): () => void {
      const own = listeners.get(name) ?? new Set();
      listeners.set(name, own);
      own.add(listener);
      return () => own.delete(listener);
    },
  };
}

export type Events = ReturnType<typeof makeEvents>;
