/**
 * The script that is added to every page shown on the content origin, in front of the page's own scripts. It gives the
 * page the functions that the app injects, tells the app where the page is, and keeps its links out of the browser's
 * history, which belongs to the app.
 */
import { frameAddress, meantAddress, realAddress } from './addresses';
import { listenForEscape } from './escape';
import type { FrameName, PageCommand, PageMessage } from './messages';

declare global {
  interface Window {
    /** Sends a text to the app. */
    postToApp?: (text: string) => void;
    /** Sends the result of an activity or the state of a video to the app. */
    sendScore?: (text: string) => void;
    webViewScript?: string;
  }
}

const here = location.origin;
const element = document.currentScript as HTMLScriptElement;
const apps = (element.dataset.apps ?? '').split(' ').filter(Boolean);
const hasFailed = element.dataset.failed !== undefined;
// Pages that look for "the first script" must find their own.
element.remove();

const run = (script: string) => {
  try {
    // Indirect, so that the functions which the script declares are the page's.
    // biome-ignore lint/security/noGlobalEval: the script comes from the app itself, and runs in the page that it is meant for
    // biome-ignore lint/complexity/noCommaOperator: the comma makes the call indirect
    (0, eval)(script);
  } catch (error) {
    console.error(error);
  }
};

/** Whoever opens a window names it, which may be any page of the web: the app's word counts in its frames only. */
function frameName(): FrameName | null {
  if (parent === window) return null;
  try {
    const name = JSON.parse(window.name) as FrameName;
    return name.webView ? name : null;
  } catch {
    return null;
  }
}

/** Goes to another page without a trace in the browser's history. */
function go(href: string): void {
  const address = meantAddress(href, location.href, here);
  location.replace(frameAddress(address, here) ?? address);
}

function keepHistory(report: () => void): void {
  const replace = history.replaceState.bind(history);
  const change = (data: unknown, unused: string, url?: string | URL | null) => {
    const target = url == null ? null : meantAddress(new URL(url, document.baseURI).href, location.href, here);
    replace(data, unused, target && frameAddress(target, here));
    report();
  };
  history.pushState = change;
  history.replaceState = change;

  window.addEventListener('click', (event) => {
    if (event.defaultPrevented || event.button !== 0) return;
    const link = event
      .composedPath()
      .find((node): node is HTMLAnchorElement => node instanceof HTMLAnchorElement && node.href !== '');
    if (!link || link.hasAttribute('download') || !/^https?:$/.test(link.protocol)) return;
    const isOwnFrame = link.target !== '' && !link.target.startsWith('_') && link.target in window;
    if (isOwnFrame) return;
    event.preventDefault();
    go(link.href);
  });
  // Where the browser tells of every move, those that scripts make are caught as well.
  if ('navigation' in window) {
    navigation.addEventListener('navigate', (event) => {
      const leaves = new URL(event.destination.url).origin !== here && frameAddress(event.destination.url, here) !== null;
      if ((event.navigationType !== 'push' && !leaves) || !event.cancelable || event.formData || event.downloadRequest !== null)
        return;
      event.preventDefault();
      go(event.destination.url);
    });
  }
  window.open = (url) => {
    if (url) go(new URL(url, document.baseURI).href);
    return window;
  };
}

/** The page runs beside the app: one that reports without end would leave the app no time for anything else. */
const mostInSecond = 100;

function limited(send: (text: string) => void): (text: string) => void {
  let second = 0;
  let count = 0;
  return (text) => {
    const now = Math.floor(performance.now() / 1000);
    count = now === second ? count + 1 : 1;
    second = now;
    if (count <= mostInSecond) send(text);
  };
}

function connect(name: FrameName): void {
  const tell = (message: PageMessage) => {
    for (const app of apps) parent.postMessage(message, app);
  };
  const report = () => tell({ kind: 'address', address: realAddress(location.href, here) });

  // A page that uses `name` for itself must not lose the app's word for the pages after it.
  Object.defineProperty(window, 'name', { value: '', writable: true, configurable: true, enumerable: true });
  window.postToApp = limited((text) => tell({ kind: 'message', text: String(text) }));
  window.webViewScript = name.script;

  addEventListener('message', (event: MessageEvent<PageCommand>) => {
    if (event.source !== parent || !apps.includes(event.origin)) return;
    event.stopImmediatePropagation();
    run(event.data.run);
  });
  addEventListener('hashchange', report);
  addEventListener('popstate', report);
  addEventListener('load', () => tell({ kind: 'loaded' }));
  addEventListener('pagehide', () => tell({ kind: 'leaving' }));
  listenForEscape(() => {
    if (!document.fullscreenElement) tell({ kind: 'back' });
  });
  keepHistory(report);
  report();
  if (hasFailed) tell({ kind: 'failed' });
}

/** A frame inside a shown page has the same functions, through the page around it. */
function borrow(): void {
  try {
    window.postToApp = parent.postToApp;
    window.webViewScript = parent.webViewScript;
  } catch {
    // The page around it is from elsewhere: then this one is on its own.
  }
}

const name = frameName();
if (name) connect(name);
else if (parent !== window) borrow();
if (window.postToApp) window.sendScore = window.postToApp;
if (window.webViewScript) run(window.webViewScript);
