import { isTextField } from '../../content/escape';

/**
 * After typing, browsers draw a ring around whatever a script gives the focus to, also where a finger has pressed since. Style
 * sheets learn here who goes by keyboard: typing alone doesn't tell.
 */
export function watchFinger(): void {
  const tell = (isByFinger: boolean) => document.documentElement.toggleAttribute('data-by-finger', isByFinger);
  window.addEventListener('pointerdown', () => tell(true), true);
  window.addEventListener(
    'keydown',
    ({ key, target }) => {
      if (key === 'Tab' || !isTextField(target)) tell(false);
    },
    true,
  );
}
