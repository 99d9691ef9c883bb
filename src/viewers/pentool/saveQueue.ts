interface Row<State> {
  state: State;
  /** The last state handed to the database; null when that failed. */
  sent: State | null;
  writing: Promise<void> | null;
}

/**
 * Writes the newest state of each row, in order. Of many changes in a row only the last one is written,
 * and a state whose writing failed stays here until the next change or `flush` writes it.
 */
export class SaveQueue<State> {
  private readonly rows = new Map<string, Row<State>>();

  constructor(
    private readonly write: (state: State) => Promise<unknown>,
    private readonly onError: (error: unknown) => void,
  ) {}

  /** The state that is on its way to the row, or could not be written. */
  newest(key: string): State | undefined {
    return this.rows.get(key)?.state;
  }

  /** Ends when this state, or a newer one, has been written or has failed. */
  save(key: string, state: State): Promise<void> {
    const row = this.rows.get(key) ?? { state, sent: null, writing: null };
    row.state = state;
    this.rows.set(key, row);
    row.writing ??= this.writeAll(key, row);
    return row.writing;
  }

  /** Hands everything to the database at once, for a page that may be closed the next moment. True if something is on its way. */
  flush(): boolean {
    for (const [key, row] of this.rows) {
      if (row.writing && row.sent !== row.state) void this.send(row).catch(this.onError);
      else if (!row.writing) row.writing = this.writeAll(key, row);
    }
    return this.rows.size > 0;
  }

  private send(row: Row<State>): Promise<unknown> {
    row.sent = row.state;
    return this.write(row.state);
  }

  private async writeAll(key: string, row: Row<State>): Promise<void> {
    try {
      while (row.sent !== row.state) await this.send(row);
      this.rows.delete(key);
    } catch (error) {
      row.sent = null;
      this.onError(error);
    }
    row.writing = null;
  }
}
