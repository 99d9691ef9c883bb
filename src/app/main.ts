import { wantedLanguage } from '@/core';
import { placementNow, stageStyles } from '@/platform';
import './settings';

/** The page brings along a drawing of the first screen in each language. The user sees it while the app's script is on its way. */
function showFirstScreen(): void {
  const drawing = document.querySelector<HTMLTemplateElement>(`template[lang="${wantedLanguage() === 1 ? 'vi' : 'en'}"]`);
  drawing?.before(drawing.content);
  const stage = document.querySelector<HTMLElement>('[data-screen]');
  for (const [name, value] of Object.entries(stageStyles(placementNow.get()))) stage?.style.setProperty(name, value);
}

showFirstScreen();
const start = () => import('./start');
void import('./ahead').then(({ isAsked }) => isAsked).then(start, start);
