import { ScaleButton } from '@/widgets';
import { sizeStyle } from '../sizeStyle';
import { BasePopup } from './BasePopup';
import styles from './ConnectionErrorPopup.module.css';
import { NoNetwork } from './pictures';
import { usePopup } from './shown';
import type { PopupProps } from './types';
import { useWords } from './words';

/** Stays until the connection is back, and its request is sent again. */
export function ConnectionErrorPopup({ callback }: PopupProps & { callback?(): void }) {
  const popup = usePopup();
  const say = useWords(popup.foundation);
  const { DeviceUtils, NetworkMonitor } = popup.foundation;
  const handleTryAgain = async () => {
    if (!(await NetworkMonitor.isConnected())) return;
    callback?.();
    popup.close();
  };
  return (
    <BasePopup role="alertdialog" aria-label={say('connectionLost')}>
      <div
        className={styles.card}
        style={sizeStyle(DeviceUtils.normalize, { side: 50, gap: 20, space: 30, picture: 200, text: 18 })}
      >
        <NoNetwork className={styles.picture} />
        <p>{say('connectionLost')}</p>
        <ScaleButton onPress={handleTryAgain}>{say('tryAgain')}</ScaleButton>
      </div>
    </BasePopup>
  );
}
