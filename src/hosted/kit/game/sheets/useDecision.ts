import { type SetStateAction, useRef, useState } from 'react';
import { appStrings } from '../../appStrings';
import type { SheetContentProps } from '../../popups/types';
import type { SheetAnswer, SheetContent } from '../types';
import { followAnswers } from './answers';
import { useFade } from './useFade';

export interface DecisionProps<Data> extends SheetContentProps, SheetContent {
  title?: string;
  data?: Data;
  shouldShowNotice?: boolean;
  confirmCallback?: SheetAnswer<Data>;
  cancelCallback?(): void;
  /** Told of a cancel, by false. */
  callback?(isConfirmed: boolean): void;
}

type Content<Data> = SheetContent & { data?: Data };

/** A sheet on which something is paid: what it shows, and the ways on. With a notice it waits for what the caller tells. */
export function useDecision<Data extends object>(sheet: DecisionProps<Data>) {
  const [content, setContent] = useState<Content<Data>>({
    ...sheet,
    showButtonControl: sheet.showButtonControl ?? true,
    buttonConfirmTitle: sheet.buttonConfirmTitle || appStrings.common_message_yes,
    buttonCancelTitle: sheet.buttonCancelTitle || appStrings.common_message_cancel,
  });
  const [isBusy, setBusy] = useState(false);
  const [style, fade] = useFade();
  /** What the decision is about, also while the result is shown. */
  const subject = useRef(sheet.data);

  const show = (next: SetStateAction<Content<Data>>, whenShown?: () => void) =>
    fade(() => {
      setContent(next);
      setBusy(false);
      whenShown?.();
    });

  const handleConfirmCallback = followAnswers(() => ({
    startWaiting: () => setBusy(true),
    close: () => sheet.close(),
    update(data, next) {
      const about = { ...(data as Data) };
      subject.current = about;
      show(({ showButtonControl }) => ({ showButtonControl, ...next, data: about }));
    },
    showResult: show,
    finish: ({ isSuccess }) => sheet.confirmCallback?.('finish', subject.current && { ...subject.current, isSuccess }),
  }));

  return {
    content,
    isBusy,
    style,
    /** From here on only the caller's answer ends the sheet. */
    decide(): void {
      setBusy(true);
      sheet.confirmCallback?.('confirm', content.data, handleConfirmCallback);
      sheet.updateData('cancelable', false);
    },
    cancel(): void {
      sheet.close();
      sheet.callback?.(false);
      sheet.cancelCallback?.();
    },
  };
}
