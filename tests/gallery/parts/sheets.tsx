/*
 * Opens the bottom sheets of an app, from plain notices to a picker for dates, and lists what they
 * report. One sheet shows a component from here, which decides by itself whether a press on close
 * may go through. The reports come in two ways, through callbacks given to a sheet and through an
 * event of the app, and both are added to the same list.
 */
import { useEffect, useState } from 'react';
import type { SheetContentProps } from '@/hosted/kit';
import type { GalleryApp } from '../apps';

export const title = 'Sheets';

interface FolderProps extends SheetContentProps {
  app: GalleryApp;
}

/** Closes by itself only once the folder has a name. */
function Folder({ app, close, handlePressClose }: FolderProps) {
  const [name, setName] = useState('');
  // The handler closes over the name, so it has to be registered anew whenever the name changes;
  // with an old one the sheet would still see an empty name. While the name is empty, the handler
  // does nothing and the sheet stays.
  useEffect(() => {
    handlePressClose(() => name && close());
    // Takes the handler away before the next one is set and when the folder goes, so no handler of
    // a folder that is gone stays behind.
    return () => handlePressClose(null);
  }, [name, close, handlePressClose]);
  return (
    <div className="card" style={{ margin: '0 auto' }}>
      <input aria-label="Name of the folder" value={name} onChange={({ target }) => setName(target.value)} />
      <button type="button" onClick={() => app.events.emitEvent('CHANGE_HEIGHT_BOTTOM_SHEET', { height: 420, animated: true })}>
        Taller
      </button>
    </div>
  );
}

export function Part({ app }: { app: GalleryApp }) {
  const { PopupManager, backFromGameConfirmation, events } = app;
  const [told, tell] = useState<string[]>([]);
  // Adds to the list by an updater, because a callback may run long after the render that made it,
  // and a list captured then would lose later entries.
  const say = (text: string) => tell((before) => [...before, text]);
  // What addListener returns becomes the cleanup of the effect, so it has to be a function that
  // ends the subscription.
  useEffect(() => events.addListener('ON_CLOSE_BOTTOM_SHEET', () => tell((before) => [...before, 'closing'])), [events]);
  // Months count from 0, so the picker starts at 5 March 2020. The chosen date is told in UTC, so
  // midnight in a zone east of it shows the day before.
  return (
    <>
      <button type="button" onClick={() => backFromGameConfirmation()}>
        Question
      </button>
      <button
        type="button"
        onClick={() => PopupManager.showBottomSheet(Folder, { app, title: 'New folder', close: () => say('closed') })}
      >
        New folder
      </button>
      <button type="button" onClick={() => PopupManager.showBottomSheetNoticeFeedback()}>
        Notice
      </button>
      <button
        type="button"
        onClick={() =>
          PopupManager.showBottomSheetNotice(
            {
              title: 'Lesson finished',
              message: 'Go on with the next one?',
              titleSubmit: 'Go',
              duration: 20_000,
              heightContainer: 230,
              overlay: 'rgba(0,0,0,0.5)',
            },
            () => say('go on'),
          )
        }
      >
        Notice with a button
      </button>
      <button
        type="button"
        onClick={() =>
          PopupManager.showBottomSheetChooseImage({ needShowProfile: true, callback: (choice) => say(`choice ${choice}`) })
        }
      >
        Picture
      </button>
      <button
        type="button"
        onClick={() => PopupManager.showDatePicker((date) => say(date.toISOString()), { date: new Date(2020, 2, 5) })}
      >
        Date
      </button>
      <output>{told.join(', ')}</output>
    </>
  );
}
