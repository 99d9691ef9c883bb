/*
 * Fetches the settings, then loads the app's code while the device starts, and draws only when
 * both are done. A failure in any of these steps ends in a plain page whose button loads
 * everything anew.
 */
import { createRoot } from 'react-dom/client';
import { applySettings } from './app/config';
import { logger, say, setContentOrigin, showPlainPage, startDevice } from './platform';
import './app/theme.css';

async function start() {
  const settings = await fetch('/settings.json').then((answer) => answer.json());
  applySettings(settings);
  setContentOrigin(settings.contentOrigin);
  // The services read the settings when they are loaded.
  const [{ App }] = await Promise.all([import('./app/App'), startDevice()]);
  const root = document.getElementById('root');
  // Without a `root` element nothing is drawn, and no error tells of it.
  if (root) createRoot(root).render(<App />);
}

start().catch((error) => {
  logger.error('Start:', error);
  showPlainPage(
    say('Pelorin could not start', 'Pelorin không khởi động được'),
    `${say('Check the network and try again.', 'Hãy kiểm tra kết nối mạng rồi thử lại.')} (${error instanceof Error ? error.message : error})`,
    { text: say('Try again', 'Thử lại'), onPress: () => location.reload() },
  );
});
