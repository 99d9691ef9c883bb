import { say } from './language';
import { takeFirstLink, tellLink } from './links';
import { showPlainPage } from './plainPage';

const channel = 'pelorin-links';
/** A reload may free the old page's place late. */
const patience = 2000;

/**
 * Fulfilled once this tab may run the app, which one tab can do at a time.
 * Another one hands its link to the open tab, says so, and goes on when that tab is closed.
 */
export async function claimTab(): Promise<void> {
  const links = new BroadcastChannel(channel);
  let leavePage = () => {};
  const timer = setTimeout(() => {
    // In a frame of a shown page this is that page's wish, not the user's.
    const link = parent === window ? takeFirstLink() : null;
    if (link) links.postMessage(link);
    leavePage = showPlainPage(
      say('Pelorin is already open', 'Pelorin đang mở'),
      link
        ? say('The link opens there: please go to that tab.', 'Liên kết được mở ở đó: mời bạn chuyển sang thẻ đó.')
        : say(
            'Go on in the other tab, or close it to use this one.',
            'Hãy dùng tiếp ở thẻ kia, hoặc đóng thẻ kia để dùng thẻ này.',
          ),
    );
  }, patience);

  await new Promise<void>((resolve) => {
    // In a browser without locks nobody can tell: the app goes on.
    if (!navigator.locks) return resolve();
    void navigator.locks.request('pelorin', () => {
      resolve();
      return new Promise(() => {});
    });
  });
  clearTimeout(timer);
  leavePage();
  links.onmessage = ({ data }) => {
    if (typeof data === 'string') tellLink(data);
  };
}
