type Handler = () => boolean;

/** The order in which a press of Back is offered: above everything, then the route on top, then the routes below it. */
export class BackList {
  private entries: { handler: Handler; route: string | null }[] = [];
  private topRoute = '';
  private fallback: Handler = () => false;

  /** The same handler twice counts once. `above` puts it before every screen, as an alert wants it. */
  add(handler: Handler, above = false): () => void {
    if (!this.entries.some((entry) => entry.handler === handler)) {
      this.entries.push({ handler, route: above ? null : this.topRoute });
    }
    return () => this.remove(handler);
  }

  remove(handler: Handler): void {
    this.entries = this.entries.filter((entry) => entry.handler !== handler);
  }

  setTopRoute(key: string): void {
    this.topRoute = key;
  }

  setFallback(handler: Handler): void {
    this.fallback = handler;
  }

  /** Newest first; true ends the walk. */
  press(): boolean {
    const rank = ({ route }: { route: string | null }) => (route === null ? 0 : route === this.topRoute ? 1 : 2);
    const asked = this.entries.toReversed().sort((a, b) => rank(a) - rank(b));
    // A handler may take away others that come after it.
    return asked.some((entry) => this.entries.includes(entry) && entry.handler()) || this.fallback();
  }
}
