import { limitLoad } from './sizes';

/** A list that is there as a whole, of which a page is shown, and one more at each arrival at its end. */
export class PagedList<Entry> {
  all: readonly Entry[] = [];
  /** What is searched for; empty when nothing is. */
  key = '';
  /** How many entries are shown at most. */
  limit = limitLoad;

  /** `belongs` tells which entries are listed; without a search its `key` is empty. */
  constructor(private readonly belongs: (entry: Entry, key: string) => boolean) {}

  private listed(): Entry[] {
    return this.all.filter((entry) => this.belongs(entry, this.key));
  }

  shown(): Entry[] {
    return this.listed().slice(0, this.limit);
  }

  /** Shows a page more; false when there is none. */
  grow(): boolean {
    const { length } = this.listed();
    if (this.limit >= length) return false;
    this.limit = Math.min(this.limit + limitLoad, length);
    return true;
  }

  /** Back to the first page, of what is found by this key. */
  restart(key = ''): void {
    this.key = key;
    this.limit = limitLoad;
  }
}
