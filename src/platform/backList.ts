type Handler = () => boolean;

/** A stack of screens as Back sees it. Only the last of its routes is shown. */
export interface RouteStack {
  /** The route of another stack in which this one is drawn, as an opened app's own stack is; none for the root stack. */
  host?: string;
  routes: readonly string[];
  /** Goes back one route; false when only the first one is open. */
  goBack: Handler;
}

/** What lies above every screen, the highest first: alerts and the stars of a game; the busy card; popups of an opened app. */
const aboveScreens = ['overCard', 'card', 'overScreens'] as const;

interface Entry {
  handler: Handler;
  /** One of these, or the route of the screen to which it belongs. */
  place: string;
}

/**
 * The order in which a press of Back is offered is that in which things lie above each other: what lies above every screen,
 * then the shown screen, then the stack that shows it, then the screen around that stack, and so on to the root stack. What
 * another screen covers is not asked.
 */
export class BackList {
  private entries: Entry[] = [];
  private stacks: RouteStack[] = [];

  /** The same handler twice counts once. */
  add(handler: Handler, place = 'overScreens'): () => void {
    if (!this.entries.some((entry) => entry.handler === handler)) this.entries.push({ handler, place });
    return () => this.remove(handler);
  }

  remove(handler: Handler): void {
    this.entries = this.entries.filter((entry) => entry.handler !== handler);
  }

  /** The routes of the root stack. */
  routes(): readonly string[] {
    return this.stacks.find(({ host }) => host === undefined)?.routes ?? [];
  }

  addStack(stack: RouteStack): () => void {
    this.stacks.push(stack);
    return () => {
      this.stacks = this.stacks.filter((other) => other !== stack);
    };
  }

  /** True when somebody claimed the press. */
  press(): boolean {
    return aboveScreens.some((place) => this.ask(place)) || this.pressIn(undefined);
  }

  private pressIn(host: string | undefined): boolean {
    const stack = this.stacks.find((open) => open.host === host);
    const route = stack?.routes.at(-1);
    if (route !== undefined && (this.pressIn(route) || this.ask(route))) return true;
    return stack?.goBack() ?? false;
  }

  /** Newest first; true ends the walk. */
  private ask(place: string): boolean {
    const asked = this.entries.filter((entry) => entry.place === place);
    // A handler may take away others that come after it.
    return asked.reverse().some((entry) => this.entries.includes(entry) && entry.handler());
  }
}
