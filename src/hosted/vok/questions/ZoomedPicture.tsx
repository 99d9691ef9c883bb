/*
 * Draws a picture twice from one address: small in its frame, and again inside a popup where it
 * can be zoomed. One boolean joins the two, set by the enlarge button and cleared by the popup's
 * own onClose or its close button.
 */
import { X, ZoomIn } from 'lucide-react';
import { useState } from 'react';
import { LoadingImage } from '@/hosted/kit';
import { Popup } from '@/platform';
import { ScaleButton, ZoomPicture } from '@/widgets';
import styles from './ZoomedPicture.module.css';

/** A question's picture. Its button shows it on the whole screen, where fingers zoom and move it. */
export function ZoomedPicture({ address }: { address: string }) {
  // Starts closed and is local, so a picture mounted anew is small again.
  const [isOpen, setOpen] = useState(false);
  return (
    <div className={styles.place}>
      <div className={styles.frame}>
        <LoadingImage address={address} resizeMode="contain" />
      </div>
      <ScaleButton className={styles.open} aria-label="Enlarge the picture" onPress={() => setOpen(true)}>
        <ZoomIn />
      </ScaleButton>
      <Popup level="approval" isShown={isOpen} aria-label="Picture" onClose={() => setOpen(false)} className={styles.whole}>
        <ZoomPicture className={styles.zoom}>
          <LoadingImage address={address} resizeMode="contain" />
        </ZoomPicture>
        <ScaleButton className={styles.close} aria-label="Close" onPress={() => setOpen(false)}>
          <X />
        </ScaleButton>
      </Popup>
    </div>
  );
}
