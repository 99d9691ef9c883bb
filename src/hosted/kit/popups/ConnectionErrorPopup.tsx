/*
 * Tells the user that the network is gone and offers to try again. The button asks NetworkMonitor
 * first; only with a connection does it run the callback and then close the popup through the
 * object from usePopup.
 */
import { ScaleButton } from '@/widgets';
import { appStrings } from '../appStrings';
import { sizeStyle } from '../sizeStyle';
import { BasePopup } from './BasePopup';
import styles from './ConnectionErrorPopup.module.css';
import { NoNetwork } from './pictures';
import { usePopup } from './shown';
import type { PopupProps } from './types';

/** Stays until the connection is back, and its request is sent again. */
export function ConnectionErrorPopup({ callback }: PopupProps & { callback?(): void }) {
  const popup = usePopup();
  const { DeviceUtils, I18n, NetworkMonitor } = popup.foundation;
  const message = I18n.inLanguage(
    appStrings.message_error_network,
    'Oops! Không có mạng. Hãy chắc rằng bạn đã bật Wi-Fi hoặc dữ liệu di động và thử lại.',
  );
  const handleTryAgain = async () => {
    // Still offline, the press changes nothing: the popup stays and can be pressed again.
    if (!(await NetworkMonitor.isConnected())) return;
    // Comes before close, so a popup of equal priority that it shows at once waits behind this
    // one.
    callback?.();
    popup.close();
  };
  return (
    <BasePopup role="alertdialog" aria-label={message}>
      <div
        className={styles.card}
        style={sizeStyle(DeviceUtils.normalize, { side: 50, gap: 20, space: 30, picture: 200, text: 18 })}
      >
        <NoNetwork className={styles.picture} />
        <p>{message}</p>
        <ScaleButton onPress={handleTryAgain}>{I18n.inLanguage('Try again', 'Thử lại')}</ScaleButton>
      </div>
    </BasePopup>
  );
}
