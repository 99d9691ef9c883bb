import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { busy, whenRested } from '@/core';
import { keepForOffline, keepStorage, logger, startDevice } from '@/platform';
import { connect } from '@/services';
import { App } from './App';
import './theme.css';

export async function start(): Promise<void> {
  // First what the user sees at once: the tab bar and the busy card, which stays until the first tab is ready.
  const root = createRoot(document.getElementById('root') as HTMLElement);
  const rest = busy();
  flushSync(() => root.render(<App />));

  // Then everything else, side by side.
  const asking = import('./ahead').then(({ isAsked }) => isAsked);
  const isDeviceReady = startDevice().then(() => {
    // Whoever needs the database first is told when it can't be opened.
    connect().catch(() => {});
  });
  const [{ Screens }] = await Promise.all([import('./Screens'), asking, isDeviceReady]);
  // The home screen shows a busy card of its own from its first drawing on.
  flushSync(() =>
    root.render(
      <App>
        <Screens />
      </App>,
    ),
  );
  rest();
  // The first tab takes the busy card away.
  await whenRested();
  void keepStorage(false);
  keepForOffline().catch((error) => logger.warn('Service worker:', error));
}
