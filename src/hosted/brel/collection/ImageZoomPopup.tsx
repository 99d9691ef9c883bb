/*
 * Shows one picture in a popup that covers the screen, with a button that closes it. Zooming is
 * left entirely to ZoomPicture.
 */
import { ImageAssets, useDictionary } from '@/hosted/dictionary';
import { BasePopup, type PopupProps, usePopup } from '@/hosted/kit';
import { ZoomPicture } from '@/widgets';
import styles from './ImageZoomPopup.module.css';

/** A picture on the whole screen, where two fingers enlarge it. */
export function ImageZoomPopup({ image }: PopupProps & { image: string }) {
  // The popup closes itself through this handle, so whoever opens it passes just the image.
  const popup = usePopup();
  const { inLanguage } = useDictionary().I18n;
  return (
    <BasePopup className={styles.whole} aria-label={inLanguage('Picture', 'Hình')}>
      <ZoomPicture className={styles.zoom}>
        <img src={image} alt="" draggable={false} />
      </ZoomPicture>
      <button type="button" aria-label={inLanguage('Close', 'Đóng')} onClick={() => popup.close()}>
        <ImageAssets.ic_clear />
      </button>
    </BasePopup>
  );
}
