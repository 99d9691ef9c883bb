// Everything the hosted apps are made of, to look at and to try out. A new subject is a file in `parts`.
import { BaseNavigationContainer, createNavigationContainerRef } from '@react-navigation/core';
import { StackActions } from '@react-navigation/routers';
import type { ComponentType } from 'react';
import { createRoot } from 'react-dom/client';
import { applySettings } from '@/core';
import { GradientHeader, HostedApp, SafeBottomView, WebViewScreen } from '@/hosted/kit';
import { Stage, setContentOrigin, startDevice } from '@/platform';
import { createStack } from '@/widgets';
import '@/app/theme.css';
import { apps, type GalleryApp, type Part } from './apps';
import { PlayerBar } from './PlayerBar';
import './gallery.css';

/**
 * Each module serves as a Part itself, so a file has to export title and Part under just these
 * names, and may export only. Eager loading has them all at hand before the first render.
 */
const parts = Object.values(import.meta.glob<Part>('./parts/*.tsx', { eager: true }));
const host = createNavigationContainerRef();
/**
 * Pops the outer stack, from an app to the list of apps. Inside an app its own OrvoRootNavigation
 * does the popping.
 */
const leave = () => host.dispatch(StackActions.pop());

interface InApp {
  name: string;
  app: GalleryApp;
}

/**
 * Game gets only the parts marked for it, and the other apps get only the unmarked ones: for
 * Course the wanted mark is '', which a part without only also yields.
 */
const partsOf = (name: string) => parts.filter(({ only }) => (only ?? '') === (name === 'Game' ? name : ''));

const Subjects = ({ name, app }: InApp) => (
  <SafeBottomView className="gallery">
    <GradientHeader title={name} onBack={leave} />
    {name === 'Game' && <PlayerBar />}
    <nav>
      {partsOf(name).map(({ title }) => (
        <button key={title} type="button" onClick={() => app.OrvoRootNavigation.push(title)}>
          {title}
        </button>
      ))}
    </nav>
  </SafeBottomView>
);

const Subject = ({ name, app, title, Part }: InApp & Part) => (
  <SafeBottomView className="gallery">
    <GradientHeader title={title} onBack={() => app.OrvoRootNavigation.pop()} />
    {name === 'Game' && <PlayerBar />}
    <main>
      <Part app={app} />
    </main>
  </SafeBottomView>
);

/** A route for each subject. */
function makeScreen(shown: InApp): ComponentType {
  const { app } = shown;
  // Titles are the route names, so they have to differ within an app: of two equal keys the later
  // one wins, and a part called WebView would be lost.
  const routes = Object.fromEntries<ComponentType>([
    ['Subjects', () => <Subjects {...shown} />],
    ...partsOf(shown.name).map((part): [string, ComponentType] => [part.title, () => <Subject {...shown} {...part} />]),
    ['WebView', () => <WebViewScreen navigation={app.OrvoRootNavigation} />],
  ]);
  return () => <HostedApp app={app} routes={routes} />;
}

const Host = createStack();
/**
 * Made once, outside of any component. A screen made anew while rendering would be a new component
 * type to React, which would throw away the state below it.
 */
const screens = Object.entries(apps).map(([name, app]) => [name, makeScreen({ name, app: app as GalleryApp })] as const);

const Apps = () => (
  <SafeBottomView className="gallery">
    <GradientHeader title="Gallery" isExistBackButton={false} />
    <nav>
      {screens.map(([name]) => (
        <button key={name} type="button" onClick={() => host.dispatch(StackActions.push(name))}>
          {name}
        </button>
      ))}
    </nav>
  </SafeBottomView>
);

// The order matters: settings have to be applied before the first render, as PlayerBar reads those
// of galleryGame once it is mounted.
await startDevice();
const settings = await (await fetch('/settings.json')).json();
const { hostedApps } = settings;
// The gallery's game has no settings of its own and borrows those of practicetest. The copies
// leave the fetched object unchanged.
applySettings({ ...settings, hostedApps: { ...hostedApps, galleryGame: hostedApps.practicetest } });
setContentOrigin(settings.contentOrigin);
createRoot(document.getElementById('root') as HTMLElement).render(
  <Stage>
    <BaseNavigationContainer ref={host}>
      <Host.Navigator>
        <Host.Screen name="Apps" component={Apps} />
        {screens.map(([name, screen]) => (
          <Host.Screen key={name} name={name} component={screen} />
        ))}
      </Host.Navigator>
    </BaseNavigationContainer>
  </Stage>,
);
