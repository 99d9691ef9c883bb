/*
 * Runs the practice test app with its own routes, behind a start page with one button that signs
 * in and opens the catalogue.
 */
import { HostedApp, settingsOf } from '@/hosted/kit';
import { practiceTest, routes } from '@/hosted/practicetest';

export const title = 'Test catalogue';

const Start = () => (
  <button
    type="button"
    onClick={() => {
      // The token is set before the push, so it is in place when the opened page starts.
      practiceTest.OrvoHelper.setToken(`${settingsOf('practicetest').SECRET_KEY}###gallery`);
      practiceTest.OrvoRootNavigation.push('PracticeTest', { name: 'Practice tests' });
    }}
  >
    Practice tests
  </button>
);

/** In the app these open from nowhere yet. */
export const Part = () => (
  <div style={{ position: 'relative', flex: 1, minHeight: 560 }}>
    <HostedApp app={practiceTest} routes={{ Start, ...routes }} />
  </div>
);
