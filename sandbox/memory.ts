import { mkdirSync, readFileSync } from 'node:fs';
import { rename, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { freshData, newOwner, type SandboxData } from './state/index.ts';

/** Everything the services remember. One file, written after each change, so that it outlives a restart. */
export class Memory {
  data: SandboxData = freshData();
  private readonly file: string | null;
  private writing: Promise<void> = Promise.resolve();
  private waiting = false;

  constructor(folder: string | null) {
    this.file = folder ? join(folder, 'sandbox.json') : null;
    if (!folder || !this.file) return;
    mkdirSync(folder, { recursive: true });
    try {
      this.data = { ...freshData(), ...JSON.parse(readFileSync(this.file, 'utf8')) };
      // An older run knew less of its owners.
      for (const [key, owner] of Object.entries(this.data.owners)) this.data.owners[key] = { ...newOwner(), ...owner };
    } catch (error) {
      if ((error as NodeJS.ErrnoException).code !== 'ENOENT')
        console.error('The sandbox could not read its state and starts with the sample content.');
    }
  }

  reset(): void {
    this.data = freshData();
    this.save();
  }

  /** Changes that come while a write is under way share the next one. */
  save(): void {
    if (!this.file || this.waiting) return;
    this.waiting = true;
    this.writing = this.writing.then(async () => {
      this.waiting = false;
      const file = this.file as string;
      try {
        await writeFile(`${file}.new`, JSON.stringify(this.data));
        await rename(`${file}.new`, file);
      } catch (error) {
        console.error(`The sandbox could not keep its state: ${(error as Error).message}`);
      }
    });
  }

  async saved(): Promise<void> {
    await this.writing;
  }
}
