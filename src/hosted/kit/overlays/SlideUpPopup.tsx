import { type ReactNode, useState } from 'react';
import { Popup } from '@/platform';
import { ScaleButton } from '@/widgets';
import { KeyboardHelper } from '../KeyboardHelper';
import { normalize } from '../widgets/sizes';
import { CloseIcon } from './CloseIcon';
import styles from './SlideUpPopup.module.css';

interface SlideUpPopupProps {
  PopupComponent?: ReactNode;
  /** As high as its content without one. */
  popupHeight?: number;
  isShow?: boolean;
  /** Called with false when the user closes the panel. */
  setIsShow?(isShow: boolean): void;
  shouldHaveXIcon?: boolean;
  'aria-label'?: string;
}

const markSize = normalize(17);

/** A panel in a screen's own layout, which the screen raises and lowers. Lowered, it keeps its content as it is. */
export function SlideUpPopup({
  PopupComponent,
  popupHeight,
  isShow = false,
  setIsShow,
  shouldHaveXIcon = false,
  ...label
}: SlideUpPopupProps) {
  // Drawn raised, it stands there at once.
  const [hasMoved, setMoved] = useState(!isShow);
  if (!isShow && !hasMoved) setMoved(true);
  const close = () => {
    if (!isShow) return;
    KeyboardHelper.dismiss();
    setIsShow?.(false);
  };
  return (
    <Popup
      {...label}
      isKept
      kind="sheet"
      closable="beside"
      isShown={isShow}
      onClose={close}
      ground={`${styles.ground} ${hasMoved ? '' : styles.still}`}
      className={`${styles.panel} ${hasMoved ? '' : styles.still}`}
      style={{ height: popupHeight || undefined }}
    >
      {shouldHaveXIcon && (
        <ScaleButton className={styles.close} aria-label="Close" onPress={close}>
          <CloseIcon height={markSize} width={markSize} />
        </ScaleButton>
      )}
      {PopupComponent}
    </Popup>
  );
}
