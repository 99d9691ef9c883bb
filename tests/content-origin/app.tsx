// A tiny app around the web view and the documents folder, driven by content-origin.spec.ts.
import { createRef, useState } from 'react';
import { createRoot } from 'react-dom/client';
import { setContentOrigin } from '../../src/platform/contentBridge';
import { files } from '../../src/platform/files';
import { localServer } from '../../src/platform/localServer';
import { ownFiles } from '../../src/platform/ownFiles';
import { WebView, type WebViewProps, type WebViewRef } from '../../src/platform/WebView';

type Source = WebViewProps['source'];

const heard: string[] = [];
const view = createRef<WebViewRef>();
/**
 * Does nothing until the first render of App puts its state setter here, so a `show` called before
 * that is lost.
 */
let setPage: (page: { source: Source; script?: string } | null) => void = () => {};

function App() {
  const [page, set] = useState<{ source: Source; script?: string } | null>(null);
  // Assigned anew at each render; React keeps the setter the same, so callers outside the tree can
  // use it at any time after the first one.
  setPage = set;
  if (!page) return null;
  return (
    <WebView
      ref={view}
      style={{ width: 400, height: 600 }}
      source={page.source}
      injectedScript={page.script}
      onMessage={(text) => heard.push(text)}
      onAddress={(address) => heard.push(`at ${address}`)}
      onLoadEnd={() => heard.push('loaded')}
      onError={() => heard.push('failed')}
    />
  );
}

const trial = {
  files,
  ownFiles,
  localServer,
  heard,
  view,
  setContentOrigin,
  show: (source: Source, script?: string) => {
    // Emptied in place: `trial.heard` and the handlers of the view hold this same array, and a new
    // one would part them. Messages from an earlier page don't mix with those of the next.
    heard.length = 0;
    setPage({ source, script });
  },
  close: () => setPage(null),
};
export type Trial = typeof trial;
Object.assign(window, { trial });
localStorage.setItem('secret', 'token of the pupil');
createRoot(document.getElementById('app') as HTMLElement).render(<App />);
