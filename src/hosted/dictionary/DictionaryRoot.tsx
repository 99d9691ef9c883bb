/*
 * Opens a dictionary's database and decides what is seen meanwhile. Language and text size are set
 * first, then the database is opened, and its outcome either leads on to the screens or to a
 * message and back to the host. Leaving closes the database again. The provider surrounds every
 * stage, so the splash has the dictionary's look too.
 */
import { useRoute } from '@react-navigation/core';
import { type ReactNode, useEffect, useState } from 'react';
import { NavigationService, tellUser, textOf } from '@/core';
import { HostedApp, type Routes } from '@/hosted/kit';
import { say, showAlert } from '@/platform';
import { BackArrow, LoadingOverlay } from '@/widgets';
import { DictionaryProvider } from './DictionaryProvider';
import type { Edition } from './editions';
import type { Outcome } from './installation';
import { storedLanguage } from './language';
import type { Dictionary } from './makeDictionary';
import { getTextSize, setTextSize } from './textSize';

const tell = ({ failureTitle }: Edition, text: string): void => showAlert(failureTitle ?? textOf('Alert'), text);

/**
 * Being a `Record` over the outcomes, this doesn't compile until a newly added outcome has its
 * message.
 */
const failures: Record<Exclude<Outcome, 'open'>, (edition: Edition) => void> = {
  offline: ({ offline: [title, text] }) => tellUser(text, title),
  full: (edition) => tell(edition, 'Dung lượng của thiết bị không đủ! Vui lòng giải phóng bộ nhớ và thử lại.'),
  limited: (edition) =>
    tell(
      edition,
      say(
        'This browser does not let Pelorin store as much as the dictionary needs. Freeing up space will not help: please try another browser.',
        'Trình duyệt này không cho Pelorin lưu đủ dữ liệu mà từ điển cần. Giải phóng bộ nhớ cũng không giúp được: bạn hãy thử trình duyệt khác nhé.',
      ),
    ),
  failed: (edition) => tell(edition, 'Tải dữ liệu không thành công!.'),
};

interface DictionaryRootProps {
  dictionary: Dictionary;
  /** Shown until the dictionary is open, and a moment longer. */
  splash: ReactNode;
  /** Its screens. The first one is where it begins, named "Home". */
  routes: Routes;
}

/** Makes the dictionary ready, then shows its screens. What can't be made ready leads back to the host. */
export function DictionaryRoot({ dictionary, splash, routes }: DictionaryRootProps) {
  // Names this very route, so that a failure closes the dictionary and not whatever screen is on
  // top by then.
  const { key } = useRoute();
  const [message, setMessage] = useState('');
  // 'waiting' shows the splash under the loading overlay, 'ready' the splash alone, and 'started'
  // the screens.
  const [stage, setStage] = useState<'waiting' | 'ready' | 'started'>('waiting');

  useEffect(() => {
    const { DictionaryDatabase, I18n, actions, edition } = dictionary;
    // Opening can't be called off, so its outcome may come after the user has left. This keeps it
    // from showing a message or closing a route then.
    let isLeft = false;
    let timer: ReturnType<typeof setTimeout> | undefined;
    I18n.changeLanguage(storedLanguage());
    actions.instruction.getLanguageApp();
    // Without a stored choice the size is 'Medium', which is stored as well. The store needs it
    // too, since the provider reads the size from there.
    const size = getTextSize() ?? 'Medium';
    setTextSize(size);
    actions.instruction.setTextSizeApp(size);

    // `setMessage` lets the opening change the text on the overlay while it runs.
    DictionaryDatabase.open(setMessage).then((outcome) => {
      if (isLeft) return;
      if (outcome === 'open') {
        setStage('ready');
        // Kept so that leaving during the pause cancels the change to 'started'.
        timer = setTimeout(() => setStage('started'), edition.startPause);
      } else {
        failures[outcome](edition);
        NavigationService.close(key);
      }
    });
    // Also runs when `dictionary` or `key` changes, before the effect opens the database anew.
    return () => {
      isLeft = true;
      clearTimeout(timer);
      DictionaryDatabase.close();
    };
  }, [dictionary, key]);

  return (
    <DictionaryProvider dictionary={dictionary}>
      {stage === 'started' ? (
        <HostedApp app={dictionary} routes={routes} />
      ) : (
        <>
          {splash}
          <BackArrow isLate />
        </>
      )}
      <LoadingOverlay isShow={stage === 'waiting'} message={message} />
    </DictionaryProvider>
  );
}
