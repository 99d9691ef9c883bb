/*
 * Opens the web page of a presentation in the web player and announces the running screen in a
 * global registry, from which its web view can be reached. The entry is made when the screen
 * mounts and given up when it goes.
 */
import { useEffect, useRef } from 'react';
import { AppGlobals, leaveRegistry, NavigationService, type ScreenProps } from '@/core';
import type { WebViewRef } from '@/platform';
import { helper } from '@/services';
import { UpdateReduxProcessApp } from '@/viewers/scores';
import { useOpened } from '../useOpened';
import { WebPlayer } from './WebPlayer';

/** A presentation. */
export function FileSc({ route: { params } }: ScreenProps<'FileSc'>) {
  const { IdBook, dataApp, dataPage } = params;
  const view = useRef<WebViewRef>(null);
  useOpened(IdBook, dataApp);
  useEffect(() => {
    // The rating screen begins the presentation anew when it closes.
    const screen = {
      // A getter, because the ref is still to change after registering: each access gives the web
      // view of that moment, or null.
      get webView() {
        return view.current;
      },
    };
    AppGlobals.Ref.FileScreen = screen;
    void UpdateReduxProcessApp(IdBook, 'home');
    return () => leaveRegistry('FileScreen', screen);
  }, [IdBook]);
  // The book's id names the folder, and the first entry of dataPage alone decides which
  // presentation in it is opened.
  const folder = `${helper.getDomain(dataApp.LinkAPI, 'digitaldata')}Content/PPT/App${IdBook}`;
  return (
    <WebPlayer
      ref={view}
      address={`${folder}/${dataPage[0]?.FolderName}/index.html`}
      name={dataApp.Name}
      drawing={{ IdBook, dataPage }}
      onBack={() => NavigationService.pop()}
    />
  );
}
