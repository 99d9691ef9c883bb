import type { ScreenRegistry } from './Ref';

type Name = keyof ScreenRegistry;

const arrivals = new EventTarget();
/** Who has set a key and not yet left, the newest last: a class may lie above one viewer, and its homework in another. */
const holders = new Map<string, unknown[]>();

const othersThan = (screen: unknown, name: string) => (holders.get(name) ?? []).filter((each) => each !== screen);

/** Screens and dialogs that others call by name, while they are mounted: each sets its own key. Null clears it for all. */
export const registry: ScreenRegistry = new Proxy<ScreenRegistry>(
  {},
  {
    set(screens, name: Name, screen) {
      holders.set(name, screen ? [...othersThan(screen, name), screen] : []);
      Reflect.set(screens, name, screen);
      if (screen) arrivals.dispatchEvent(new Event(name));
      return true;
    },
  },
);

/** The screen or dialog, as soon as it is there. */
export async function whenThere<Wanted extends Name>(name: Wanted): Promise<NonNullable<ScreenRegistry[Wanted]>> {
  for (;;) {
    const screen = registry[name];
    if (screen) return screen;
    await new Promise((resolve) => arrivals.addEventListener(name, resolve, { once: true }));
  }
}

/** Gives a key of the registry back to the newest of those who held it before `screen` and are still there. */
export function leaveRegistry<Left extends Name>(name: Left, screen: ScreenRegistry[Left]): void {
  const others = othersThan(screen, name);
  holders.set(name, others);
  if (registry[name] === screen) registry[name] = (others.at(-1) ?? null) as ScreenRegistry[Left];
}
