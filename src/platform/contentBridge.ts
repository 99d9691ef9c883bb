/** The way to the content origin, where the documents folder is and where all pages from outside run. */
import type { Documents, Reply } from '../../content/messages';
import { FolderCalls } from './folderCalls';
import { sleep } from './sleep';

let origin = '';
let opened: Promise<Window> | null = null;
const calls = new FolderCalls();
/** The first start installs the local server over the network. */
const startLimit = 20_000;
/** The hidden page answers a greeting within this time, unless a shown page is busy with itself and holds it up. */
const patience = 5000;
/** Takes the hidden page away: the next call opens it anew. */
let close = () => {};
let isHeldUp = false;

/** A page in an endless loop is still open somewhere, and no other one begins. Then only a new start of the app helps. */
export const isContentHeldUp = () => isHeldUp;

/** Told once, by the entry of the app, before anything uses files or web views. */
export function setContentOrigin(address: string): void {
  origin = new URL(address).origin;
}

export function getContentOrigin(): string {
  if (!origin) throw new Error('The address of the content origin is not set.');
  return origin;
}

function open(): Promise<Window> {
  return new Promise((resolve, reject) => {
    const frame = document.createElement('iframe');
    // Shown pages share the frame's origin. In a closed tree they can't find it, and so not hear what the app sends.
    const place = document.createElement('div');
    place.hidden = true;
    place.attachShadow({ mode: 'closed' }).append(frame);
    let timer: ReturnType<typeof setTimeout> | undefined;
    close = () => {
      removeEventListener('message', listen);
      place.remove();
      opened = null;
    };
    const fail = (reason: string) => {
      close();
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
        isHeldUp = false;
        resolve(frame.contentWindow as Window);
      } else calls.take(event.data);
    };
    // A frame also loads when it can only show that nobody answers. The bridge page's own word may come a little later.
    const notThere = 'it can not be reached.';
    frame.onload = () => allow(1000, notThere);
    allow(isHeldUp ? startLimit - patience : startLimit, notThere);
    addEventListener('message', listen);
    frame.title = 'files';
    // The browser may have stored another page that once came in its place.
    frame.src = `${getContentOrigin()}/bridge.html?${Date.now()}`;
    document.body.append(place);
  });
}

type Options = { onProgress?(...numbers: number[]): void; signal?: AbortSignal };

const run = <Name extends keyof Documents>(target: Window, name: Name, given: Parameters<Documents[Name]>, options?: Options) =>
  calls.run((request) => target.postMessage(request, origin), name, given, options);

/** Calls that wait for their answers. */
let waiting = 0;

/**
 * Greets the hidden page, and takes it away when it doesn't answer: whoever waits for it is told. One answer may be missing
 * because the phone slept, which must not end what is under way.
 */
async function isAnswering(target: Window): Promise<boolean> {
  // An older one, which knows no greeting, answers with an error.
  const yes = () => true;
  const greetings = waiting > 0 ? 2 : 1;
  for (let greeting = 1; greeting <= greetings; greeting++) {
    // Others may have waited for it as well, and taken it away.
    if (await Promise.race([run(target, 'greet', []).then(yes, yes), sleep(patience)])) return !target.closed;
  }
  isHeldUp = true;
  close();
  calls.rejectAll(new Error('The documents folder no longer answers.'));
  return false;
}

/**
 * Opens the hidden page once; a failed try is made again by the next call.
 *
 * Shown pages share a process with it. One in an endless loop holds up all others, even once it was left: the browser gives that
 * process up when no page is left in it. So a hidden page that doesn't answer makes room for a new one.
 */
export async function openContent(): Promise<Window> {
  opened ??= open();
  const target = await opened;
  return (await isAnswering(target)) ? target : openContent();
}

/** Runs one operation on the documents folder. */
export async function callContent<Name extends keyof Documents>(
  operation: Name,
  given: Parameters<Documents[Name]>,
  options: Options = {},
): Promise<Awaited<ReturnType<Documents[Name]>>> {
  const target = await openContent();
  // The browser may end its process at any time, as on a phone that is short of memory, and tells nobody.
  const watch = setInterval(isAnswering, patience, target);
  waiting += 1;
  try {
    return await run(target, operation, given, options);
  } finally {
    clearInterval(watch);
    waiting -= 1;
  }
}
