import type { ScreenRegistry } from './Ref';

type Name = keyof ScreenRegistry;

const arrivals = new EventTarget();

/** Screens and dialogs that others call by name, while they are mounted: each sets its own key. */
export const registry: ScreenRegistry = new Proxy<ScreenRegistry>(
  {},
  {
    set(screens, name, screen) {
      Reflect.set(screens, name, screen);
      if (screen) arrivals.dispatchEvent(new Event(String(name)));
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

/** Clears a key of the registry, if `screen` still holds it. */
export function leaveRegistry<Left extends Name>(name: Left, screen: ScreenRegistry[Left]): void {
  if (registry[name] === screen) registry[name] = null;
}
