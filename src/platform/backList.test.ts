/*
 * Checks whom BackList asks on a press, and in which order. Handlers made by `setUp` write their
 * names into one shared list and `press` joins them, so 'panel shell' means that panel let the
 * press pass and shell came next.
 */
import { expect, test } from 'vitest';
import { BackList } from './backList';

/** Handlers by name, with whether each claims the press; answers who was asked. */
function setUp() {
  const list = new BackList();
  const asked: string[] = [];
  const handler =
    (name: string, claims = false) =>
    () => {
      asked.push(name);
      return claims;
    };
  const press = () => {
    // Emptied in place, because the handlers hold this same array.
    asked.length = 0;
    list.press();
    return asked.join(' ');
  };
  /** Draws a stack with these routes, in place of what it showed before. */
  const closings = new Map<string, () => void>();
  const show = (stack: string, routes: string, host?: string) => {
    // BackList takes the first stack it finds for a host, so an old one left in would hide the
    // new.
    closings.get(stack)?.();
    const open = routes.split(' ');
    // Claims only with a route to go back to: 'home' passes the press on, 'home app' ends it.
    closings.set(stack, list.addStack({ host, routes: open, goBack: handler(stack, open.length > 1) }));
  };
  return { list, handler, press, show };
}

test('a press goes to the newest handler first and ends at the one that claims it', () => {
  const { list, handler, press, show } = setUp();
  show('root', 'home');
  const shell = handler('shell', true);
  list.add(shell);
  list.add(handler('panel'));
  const closeDialog = list.add(handler('dialog', true));
  // Added twice, shell keeps its first place below panel, or it would be asked before dialog.
  list.add(shell);
  expect(press()).toBe('dialog');
  closeDialog();
  expect(press()).toBe('panel shell');
  list.remove(shell);
  expect(press()).toBe('panel root');
});

test('a handler that was taken away during the press is not asked', () => {
  const { list, handler, press } = setUp();
  const closeScreen = list.add(handler('screen', true));
  // Asked first as the newest. It writes no name, so the empty answer proves that screen was
  // skipped.
  list.add(() => {
    closeScreen();
    return false;
  });
  expect(press()).toBe('');
});

test('what lies above all screens is asked in the order in which it is drawn, whichever came first', () => {
  const { list, handler, press, show } = setUp();
  show('root', 'home app');
  list.add(handler('stars'), 'overCard');
  let isBusy = true;
  // Wrapped so that `isBusy` is read at each press.
  list.add(() => handler('card', isBusy)(), 'card');
  list.add(handler('screen'), 'app');
  list.add(handler('popup'), 'overScreens');
  expect(press()).toBe('stars card');
  isBusy = false;
  expect(press()).toBe('stars card popup screen root');
});

test('the shown screen is asked, then its own stack, then the screen and the stack around it', () => {
  const { list, handler, press, show } = setUp();
  // A screen may install its handler late, when another one lies above it.
  for (const route of ['home', 'app', 'menu', 'word']) list.add(handler(route), route);
  list.add(handler('alert'));

  // Each case builds on the stacks left by those before: inner keeps 'menu word' while notice
  // covers app, and is asked again once notice is gone.
  const cases: [what: string, change: () => void, asked: string][] = [
    ['the first screen', () => show('root', 'home'), 'alert home root'],
    ['an opened app that still starts', () => show('root', 'home app'), 'alert app root'],
    ['its first screen', () => show('inner', 'menu', 'app'), 'alert menu inner app root'],
    ['a screen inside it', () => show('inner', 'menu word', 'app'), 'alert word inner'],
    ['a notice over the app', () => show('root', 'home app notice'), 'alert root'],
    ['the app again', () => show('root', 'home app'), 'alert word inner'],
  ];
  for (const [what, change, asked] of cases) {
    change();
    expect(press(), what).toBe(asked);
  }
});
