/*
 * Puts a confirm sheet in front of the user and goes back only when its right button is pressed.
 * `askToQuit` raises `isQuitAsked` before it shows the sheet, and the popup's `onHide` lowers it
 * again.
 */
import { useState } from 'react';
import { Mascot } from '@/img';
import { I18n, PopupComponentManager } from '../farvanes';
import { useCourse } from '../navigation';
import { ConfirmSheet } from '../widgets/ConfirmSheet';

const keepPlaying = () => PopupComponentManager.hide();

/** Asks before a review is left by its close icon. */
export function useQuitPrompt() {
  const { goBack } = useCourse();
  const t = I18n.useTexts();
  const [isQuitAsked, setQuitAsked] = useState(false);
  // Both steps are needed: the sheet is handed to `PopupComponentManager`, not rendered by the
  // review screen, so it is hidden by a call of its own.
  const quit = () => {
    goBack();
    PopupComponentManager.hide();
  };
  const askToQuit = () => {
    setQuitAsked(true);
    PopupComponentManager.show(
      <ConfirmSheet
        data={{
          title: t('Quit_Game'),
          image: <Mascot pose="oops" />,
          question: t('Are_You_Sure'),
          questionDes1: t('Quit_Game_Desc1'),
          questionDes2: t('Quit_Game_Desc2'),
          leftButton: t('Keep_Playing'),
          rightButton: t('Quit'),
        }}
        onClose={keepPlaying}
        onPressLeft={keepPlaying}
        onPressRight={quit}
      />,
      { onHide: () => setQuitAsked(false) },
    );
  };
  return { isQuitAsked, askToQuit };
}
