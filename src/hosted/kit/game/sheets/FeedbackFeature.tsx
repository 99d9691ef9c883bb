/*
 * Takes a short text from the user, hands it to the caller together with a handler, and shows what
 * the caller reports through it. Typing fills a ref at once and enables the tick a little later;
 * submit reads the ref, fades into the busy state and calls confirmCallback. From then on
 * followAnswers drives waiting, result, closing and the last "finish". The buttons stay disabled
 * after an accepted text.
 */
import { Check, X } from 'lucide-react';
import { useRef, useState, useSyncExternalStore } from 'react';
import { keyboard } from '@/platform';
import { ScaleButton } from '@/widgets';
import { KeyboardHelper } from '../../KeyboardHelper';
import { usePopup } from '../../popups/shown';
import type { SheetContentProps } from '../../popups/types';
import { sizeStyle } from '../../sizeStyle';
import { FeedbackUtils } from '../feedback';
import type { FeedbackOptions, SheetAnswer, SheetContent } from '../types';
import { followAnswers } from './answers';
import styles from './FeedbackFeature.module.css';
import { Result } from './Result';
import { Busy } from './Row';
import { TextInputField } from './TextInputField';
import { useFade } from './useFade';

const longest = 255;
/** Milliseconds after the last letter until the tick knows of it. */
const typingTime = 300;

interface FeedbackProps extends SheetContentProps, Omit<FeedbackOptions, 'close'> {
  confirmCallback?: SheetAnswer<string>;
  cancelCallback?(): void;
}

/** A short report about a question. The sheet waits while its caller sends it, says how it went, and goes. */
export function FeedbackFeature({ type, title, placeHolderText, textProps, close, ...answers }: FeedbackProps) {
  const { DeviceUtils, events } = usePopup().foundation;
  const { normalize } = DeviceUtils;
  const text = useRef('');
  const typing = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [canSubmit, setSubmit] = useState(false);
  const [isAccepted, setAccepted] = useState(false);
  const [isBusy, setBusy] = useState(false);
  const [notification, setNotification] = useState<SheetContent | null>(null);
  // Any height above 0 counts as an open keyboard; it blanks the default placeholder and changes
  // the class of the strip under the sheet.
  const hasKeyboard = useSyncExternalStore(keyboard.subscribe, keyboard.height) > 0;
  const [style, fade] = useFade();

  // Each change restarts the timer: letters at 0, 200 and 400 ms lead to one update of the tick,
  // at 700 ms.
  const write = (next: string) => {
    text.current = next;
    clearTimeout(typing.current);
    typing.current = setTimeout(() => setSubmit(next.trim() !== ''), typingTime);
  };

  const handleConfirmCallback = followAnswers(() => ({
    startWaiting: () => fade(() => setBusy(true)),
    close,
    // The height is changed at once, the content only after the first half of the fade. whenShown
    // runs with that change, so the time a result stays doesn't include the fade: an answer given
    // at 0 ms takes effect at 1000, is swapped in at 1300 and closes the sheet at 3500.
    showResult(content, whenShown) {
      events.emitEvent('CHANGE_HEIGHT_BOTTOM_SHEET', { height: normalize(180) });
      fade(() => {
        setNotification(content);
        setBusy(false);
        whenShown();
      });
    },
    finish: () => answers.confirmCallback?.('finish'),
  }));

  const submit = () => {
    // The tick lags behind the text by up to 300 ms, so it may still be enabled when the field has
    // just been emptied; the ref has the current text.
    if (text.current.trim() === '') return;
    KeyboardHelper.dismiss();
    // Must come before the fade: the buttons remain on the sheet for its first 300 ms, and a
    // second press would send the text twice.
    setAccepted(true);
    fade(() => {
      setBusy(true);
      answers.confirmCallback?.('confirm', text.current, handleConfirmCallback);
    });
  };

  const cancel = () => {
    close();
    answers.cancelCallback?.();
  };

  const hasNotch = DeviceUtils.isIphoneX() && !DeviceUtils.isIphonePlus();
  return (
    <div className={styles.feedback} style={sizeStyle(normalize, { title: 17, text: 16 })}>
      <span className={styles.handle} />
      <div className={styles.body} style={style}>
        {notification ? (
          <Result {...notification} />
        ) : (
          <div className={styles.form} inert={isBusy}>
            <h2>{title}</h2>
            {type !== FeedbackUtils.TypesScreen.request && (
              <TextInputField
                aria-label={title}
                rows={5}
                maxLength={longest}
                placeholder={hasKeyboard ? '' : placeHolderText}
                customStyle={{ border: '1px solid #343434', background: 'none' }}
                {...textProps}
                onChangeText={write}
              />
            )}
          </div>
        )}
        {isBusy && <Busy />}
      </div>
      {!isBusy && !notification && (
        <div className={styles.controls}>
          <ScaleButton aria-label="Cancel" disabled={isAccepted} onPress={cancel}>
            <X />
          </ScaleButton>
          <ScaleButton aria-label="Send" disabled={!canSubmit || isAccepted} onPress={submit}>
            <Check />
          </ScaleButton>
        </div>
      )}
      {hasNotch && <div className={`${styles.notch} ${hasKeyboard ? styles.covered : ''}`} />}
    </div>
  );
}
