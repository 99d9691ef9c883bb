type Handler = () => boolean;

/** A stack of screens as Back sees it. Only the last of its routes is shown. */
export interface RouteStack {
  /** The route of another stack in which this one is drawn, as an opened app's own stack is; none for the root stack. */
  host?: string;
  routes: readonly string[];
  /** Goes back one route; false when only the first one is open. */
  goBack: Handler;
}

interface Entry {
  handler: Handler;
  /** The screen to which it belongs; none for what lies above every screen. */
  route?: string;
}

/**
 * The order in which a press of Back is offered: what lies above every screen, then the shown screen, then the stack that
 * shows it, then the screen around that stack, and so on to the root stack. What another screen covers is not asked.
 */
export class BackList {
  private entries: Entry[] = [];
  private stacks: RouteStack[] = [];

  /** The same handler twice counts once. Without a route it lies above every screen, as an alert does. */
  add(handler: Handler, route?: string): () => void {
    if (!this.entries.some((entry) => entry.handler === handler)) this.entries.push({ handler, route });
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
    return this.ask(undefined) || this.pressIn(undefined);
  }

  private pressIn(host: string | undefined): boolean {
    const stack = this.stacks.find((open) => open.host === host);
    const route = stack?.routes.at(-1);
    if (route !== undefined && (this.pressIn(route) || this.ask(route))) return true;
    return stack?.goBack() ?? false;
  }

  /** Newest first; true ends the walk. */
  private ask(route: string | undefined): boolean {
    const asked = this.entries.filter((entry) => entry.route === route);
    // A handler may take away others that come after it.
    return asked.reverse().some((entry) => this.entries.includes(entry) && entry.handler());
  }
}
