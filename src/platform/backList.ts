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
  /** Null for what lies above every screen. */
  route: string | null;
}

/**
 * The order in which a press of Back is offered: what lies above every screen, then the shown screen, then the stack that
 * shows it, then the screen around that stack, and so on to the root stack. What another screen covers is not asked.
 */
export class BackList {
  private entries: Entry[] = [];
  private stacks: RouteStack[] = [];

  /** The same handler twice counts once. It belongs to the screen shown at this moment, or lies `above` all, as an alert. */
  add(handler: Handler, above = false): () => void {
    if (!this.entries.some((entry) => entry.handler === handler)) {
      this.entries.push({ handler, route: above ? null : this.shownRoute() });
    }
    return () => this.remove(handler);
  }

  remove(handler: Handler): void {
    this.entries = this.entries.filter((entry) => entry.handler !== handler);
  }

  addStack(stack: RouteStack): () => void {
    this.stacks.push(stack);
    return () => {
      this.stacks = this.stacks.filter((other) => other !== stack);
    };
  }

  /** True when somebody claimed the press. */
  press(): boolean {
    return this.ask(null) || this.pressIn(undefined);
  }

  private pressIn(host: string | undefined): boolean {
    const stack = this.stackIn(host);
    const route = stack?.routes.at(-1);
    if (route !== undefined && (this.pressIn(route) || this.ask(route))) return true;
    // A screen that starts slowly may have installed its handler under another one, which is closed by now.
    return (host === undefined && this.ask(undefined)) || (stack?.goBack() ?? false);
  }

  private stackIn(host: string | undefined): RouteStack | undefined {
    return this.stacks.find((stack) => stack.host === host);
  }

  private shownRoute(): string {
    let route = '';
    for (let stack = this.stackIn(undefined); stack; stack = this.stackIn(route)) route = stack.routes.at(-1) ?? '';
    return route;
  }

  /** Newest first; true ends the walk. Without a route it asks those whose screen is closed. */
  private ask(route: string | null | undefined): boolean {
    const open = new Set<string | null>([null, ...this.stacks.flatMap(({ routes }) => routes)]);
    const asked = this.entries.filter((entry) => (route === undefined ? !open.has(entry.route) : entry.route === route));
    // A handler may take away others that come after it.
    return asked.reverse().some((entry) => this.entries.includes(entry) && entry.handler());
  }
}
