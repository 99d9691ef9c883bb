/*
 * Shows the profile picture, and lets the user replace it where editing is allowed. A picked file
 * passes the check of its type, is resized and handed to `keepPicture` for the form to send later;
 * only then does it appear here through an object URL. Until something is picked, the address from
 * the shared host state is shown.
 */
import { Camera } from 'lucide-react';
import { useEffect, useRef, useState } from 'react';
import { tellUser, useHost, useLanguage } from '@/core';
import { logger, pickPicture, resizePicture } from '@/platform';
import { watchOwner } from '@/services';
import styles from './AvatarPicker.module.css';
import { keepPicture } from './pickedPicture';
import { words } from './words';

const formats = ['image/png', 'image/jpg', 'image/jpeg'];
const box = { width: 300, height: 600, quality: 0.7, type: 'image/png' } as const;

/** The user's picture in a circle. Where the profile is edited, a tap picks a new one, which shows at once. */
export function AvatarPicker({ isEditable = false }: { isEditable?: boolean }) {
  const language = useLanguage();
  const stored = useHost((state) => state.avatar.imgUrl);
  const [picked, setPicked] = useState<string | null>(null);
  // Frees the former object URL when another picture replaces it, and the last one on leaving.
  useEffect(() => () => void (picked && URL.revokeObjectURL(picked)), [picked]);
  const isGone = useRef(false);
  useEffect(() => {
    // Set again on every mount: React's strict mode runs the cleanup once between two setups, and
    // the flag would stay true.
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);

  const selectFile = async () => {
    // Taken before the first wait, so that it covers the time spent in the picker as well as the
    // resizing.
    const isOver = watchOwner();
    const file = await pickPicture();
    if (!file) return;
    if (!formats.includes(file.type)) return tellUser('Warning_type_image', 'Warning');
    try {
      const picture = await resizePicture(file, box);
      if (isOver() || isGone.current) return;
      await keepPicture(picture);
      // Asked again after the second wait: an object URL made once the component is gone would
      // have no cleanup left to free it.
      if (!isGone.current) setPicked(URL.createObjectURL(picture));
    } catch (error) {
      logger.warn('Profile picture:', error);
    }
  };

  const shown = picked ?? stored;
  const picture = shown && <img src={shown} alt="" />;
  if (!isEditable) return <span className={styles.circle}>{picture}</span>;
  return (
    <button type="button" className={styles.circle} aria-label={words.choosePicture[language]} onClick={() => void selectFile()}>
      {picture}
      <Camera className={styles.camera} />
    </button>
  );
}
