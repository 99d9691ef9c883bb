import { wantedLanguage } from '@/core';
import { logger, placementNow, say, showPlainPage, stageStyles } from '@/platform';
import './settings';

/** The page brings along a drawing of the first screen in each language. The user sees it while the app's script is on its way. */
function showFirstScreen(): void {
  const drawing = document.querySelector<HTMLTemplateElement>(`template[lang="${wantedLanguage() === 1 ? 'vi' : 'en'}"]`);
  drawing?.before(drawing.content);
  const stage = document.querySelector<HTMLElement>('[data-screen]');
  for (const [name, value] of Object.entries(stageStyles(placementNow.get()))) stage?.style.setProperty(name, value);
}

showFirstScreen();
const start = () => import('./start').then((app) => app.start());
import('./ahead')
  .then(({ isAsked }) => isAsked)
  .then(start, start)
  .catch((error) => {
    logger.error('Start:', error);
    showPlainPage(
      say('Pelorin could not start', 'Pelorin không khởi động được'),
      `${say('Check the network and try again.', 'Hãy kiểm tra kết nối mạng rồi thử lại.')} (${error instanceof Error ? error.message : error})`,
      { text: say('Try again', 'Thử lại'), onPress: () => location.reload() },
    );
  });
