/** The way to the content origin, where the documents folder is and where all pages from outside run. */
import type { Documents, Reply } from '../../content/messages';
import { FolderCalls } from './folderCalls';

let origin = '';
let opened: Promise<Window> | null = null;
const calls = new FolderCalls();
/** The first start installs the local server over the network. */
const startLimit = 20_000;

/** Told once, by the entry of the app, before anything uses files or web views. */
export function setContentOrigin(address: string): void {
  origin = new URL(address).origin;
}

export function getContentOrigin(): string {
  if (!origin) throw new Error('The address of the content origin is not set.');
  return origin;
}

/** Opens the hidden page once; a failed try is made again by the next call. */
export function openContent(): Promise<Window> {
  opened ??= new Promise<Window>((resolve, reject) => {
    const frame = document.createElement('iframe');
    // Shown pages share the frame's origin. In a closed tree they can't find it, and so not hear what the app sends.
    const place = document.createElement('div');
    place.hidden = true;
    place.attachShadow({ mode: 'closed' }).append(frame);
    let timer: ReturnType<typeof setTimeout> | undefined;
    const fail = (reason: string) => {
      removeEventListener('message', listen);
      place.remove();
      opened = null;
      reject(new Error(`The content server at ${origin} can't be used: ${reason}`));
    };
    const allow = (time: number, reason: string) => {
      clearTimeout(timer);
      timer = setTimeout(fail, time, reason);
    };
    const listen = (event: MessageEvent<Reply>) => {
      if (event.origin !== origin || event.source !== frame.contentWindow) return;
      frame.onload = null;
      if (event.data.kind === 'here') {
        allow(startLimit, `it does not answer. Does its settings.json name ${location.origin}?`);
      } else if (event.data.kind === 'failed') {
        clearTimeout(timer);
        fail(event.data.message);
      } else if (event.data.kind === 'ready') {
        clearTimeout(timer);
        resolve(frame.contentWindow as Window);
      } else calls.take(event.data);
    };
    // A frame also loads when it can only show that nobody answers. The bridge page's own word may come a little later.
    const notThere = 'it can not be reached.';
    frame.onload = () => allow(1000, notThere);
    allow(startLimit, notThere);
    addEventListener('message', listen);
    frame.title = 'files';
    frame.src = `${getContentOrigin()}/bridge.html`;
    document.body.append(place);
  });
  return opened;
}

/** Runs one operation on the documents folder. */
export async function callContent<Name extends keyof Documents>(
  operation: Name,
  given: Parameters<Documents[Name]>,
  options: { onProgress?(...numbers: number[]): void; signal?: AbortSignal } = {},
): Promise<Awaited<ReturnType<Documents[Name]>>> {
  const target = await openContent();
  return calls.run((request) => target.postMessage(request, origin), operation, given, options);
}
