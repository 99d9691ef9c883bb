import styles from './said.module.css';

/** The one line whose text screen readers say whenever it changes. Nobody sees it. */
const line = typeof document === 'undefined' ? null : document.createElement('p');

if (line) {
  line.ariaLive = 'polite';
  line.className = styles.said ?? '';
  document.body.append(line);
}

/** Says what has changed on the screen while the focus stays where it is. */
export function announce(text: string, language = document.documentElement.lang): void {
  if (!line) return;
  line.lang = language;
  // The same words once more are a change only with another blank behind them.
  line.textContent = line.textContent === text ? `${text}\u00a0` : text;
}
