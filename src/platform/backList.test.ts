import { expect, test } from 'vitest';
import { BackList } from './backList';

/** Handlers by name, with whether each claims the press; answers who was asked. */
function setUp() {
  const list = new BackList();
  const asked: string[] = [];
  const handler = (name: string, claims: boolean) => () => {
    asked.push(name);
    return claims;
  };
  const press = () => {
    asked.length = 0;
    list.press();
    return asked.join(' ');
  };
  list.setFallback(handler('stack', true));
  return { list, handler, press };
}

test('a press goes to the newest handler first and ends at the one that claims it', () => {
  const { list, handler, press } = setUp();
  const shell = handler('shell', true);
  list.add(shell);
  list.add(handler('panel', false));
  const closeDialog = list.add(handler('dialog', true));
  list.add(shell);
  expect(press()).toBe('dialog');
  closeDialog();
  expect(press()).toBe('panel shell');
  list.remove(shell);
  expect(press()).toBe('panel stack');
});

test('the route on top comes before those below it, and what lies above every screen before all', () => {
  const { list, handler, press } = setUp();
  list.setTopRoute('viewer');
  list.add(handler('viewer', false));
  list.add(handler('alert', false), true);
  list.setTopRoute('home');
  // A screen below may install its handler late.
  list.add(handler('home', false));
  list.setTopRoute('viewer');
  expect(press()).toBe('alert viewer home stack');
});

test('a handler that was taken away during the press is not asked', () => {
  const { list, handler, press } = setUp();
  const closeScreen = list.add(handler('screen', true));
  list.add(() => {
    closeScreen();
    return false;
  });
  expect(press()).toBe('stack');
});
