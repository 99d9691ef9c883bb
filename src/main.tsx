import { createRoot } from 'react-dom/client';
import { applySettings } from './app/config';
import './app/theme.css';

/** Shown instead of a blank page when the app can't start. */
function explain(sentence: string) {
  const root = document.getElementById('root');
  if (!root) return;
  root.textContent = sentence;
  root.setAttribute('role', 'alert');
  root.style.cssText = 'padding: 15vh 2rem; text-align: center; font-size: 1.25rem; max-width: 36rem; margin: auto';
}

async function start() {
  const settings = await fetch('/settings.json').then((answer) => answer.json());
  applySettings(settings);
  const { App } = await import('./app/App');
  createRoot(document.getElementById('root') as HTMLElement).render(<App />);
}

start().catch((error) => {
  explain(`Pelorin không khởi động được. Pelorin could not start: ${error instanceof Error ? error.message : error}`);
});
