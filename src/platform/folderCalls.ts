/** How the app asks a folder's worker to do something, wherever that worker runs. */
import type { Documents, Reply, Request } from '../../content/messages';

interface PendingCall {
  resolve(value: unknown): void;
  reject(error: Error): void;
  onProgress?(...numbers: number[]): void;
}

interface Options {
  onProgress?(...numbers: number[]): void;
  signal?: AbortSignal;
}

export class FolderCalls {
  private readonly pending = new Map<number, PendingCall>();
  private lastId = 0;

  /** Hands a reply to the call that waits for it. */
  take(reply: Reply): void {
    if (!('id' in reply)) return;
    const call = this.pending.get(reply.id);
    if (reply.kind === 'progress') {
      call?.onProgress?.(...reply.numbers);
      return;
    }
    this.pending.delete(reply.id);
    if (reply.kind === 'done') call?.resolve(reply.value);
    else call?.reject(new DOMException(reply.message, reply.name));
  }

  /** For a worker that will answer no more. */
  rejectAll(error: Error): void {
    for (const { reject } of this.pending.values()) reject(error);
    this.pending.clear();
  }

  /** A cancelled call ends with an AbortError. */
  async run<Name extends keyof Documents>(
    send: (request: Request) => void,
    operation: Name,
    given: Parameters<Documents[Name]>,
    { onProgress, signal }: Options = {},
  ): Promise<Awaited<ReturnType<Documents[Name]>>> {
    signal?.throwIfAborted();
    this.lastId += 1;
    const id = this.lastId;
    const cancel = () => send({ id, cancel: true });
    signal?.addEventListener('abort', cancel);
    try {
      return await new Promise<Awaited<ReturnType<Documents[Name]>>>((resolve, reject) => {
        this.pending.set(id, { resolve: resolve as PendingCall['resolve'], reject, onProgress });
        send({ id, operation, arguments: given });
      });
    } finally {
      signal?.removeEventListener('abort', cancel);
    }
  }
}
