import { ImageAssets } from '@/hosted/dictionary';
import { BasePopup, type PopupProps, usePopup } from '@/hosted/kit';
import { say } from '@/platform';
import { ZoomPicture } from '@/widgets';
import styles from './ImageZoomPopup.module.css';

/** A picture on the whole screen, where two fingers enlarge it. */
export function ImageZoomPopup({ image }: PopupProps & { image: string }) {
  const popup = usePopup();
  return (
    <BasePopup className={styles.whole} aria-label={say('Picture', 'Hình')}>
      <ZoomPicture className={styles.zoom}>
        <img src={image} alt="" draggable={false} />
      </ZoomPicture>
      <button type="button" aria-label={say('Close', 'Đóng')} onClick={() => popup.close()}>
        <ImageAssets.ic_clear />
      </button>
    </BasePopup>
  );
}
