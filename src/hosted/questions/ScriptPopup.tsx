/*
 * Lets a parent open a transcript sheet through a ref, while whether it is open stays in the state
 * of this component. Both the sheet's own `onClose` and the button with the cross lead to the same
 * `close`.
 */
import { X } from 'lucide-react';
import { type ComponentProps, type Ref, useImperativeHandle, useState } from 'react';
import { Popup } from '@/platform';
import { ScaleButton } from '@/widgets';
import { formatText } from './formatText';
import styles from './ScriptPopup.module.css';

export interface ScriptPopupRef {
  showPopup(): void;
}

interface ScriptPopupProps {
  script?: string;
  back?: ComponentProps<typeof Popup>['back'];
  ref?: Ref<ScriptPopupRef>;
}

/** A sheet with what is said in a film or recording. Without a text it doesn't open. */
export function ScriptPopup({ script, back, ref }: ScriptPopupProps) {
  // Turns true even when there is no script, so a sheet asked for too early appears once a text is
  // handed in.
  const [isShown, show] = useState(false);
  // The empty list is enough: React keeps a state setter the same between renders.
  useImperativeHandle(ref, () => ({ showPopup: () => show(true) }), []);
  const close = () => show(false);
  return (
    <Popup
      kind="sheet"
      closable="beside"
      back={back}
      aria-label="Transcript"
      isShown={isShown && Boolean(script)}
      onClose={close}
      ground={styles.ground}
      className={styles.sheet}
    >
      <ScaleButton className={styles.close} aria-label="Close" onPress={close}>
        <X size={24} strokeWidth={2.5} />
      </ScaleButton>
      <div className={styles.text}>{formatText(script, null, true)}</div>
    </Popup>
  );
}
