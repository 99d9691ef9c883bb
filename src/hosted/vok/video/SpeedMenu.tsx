/*
 * Offers a fixed set of speeds in a sheet, sets the chosen one through the film's handle and
 * closes. The film also learns whether the sheet is open, because under other popups it pauses.
 */
import { type RefObject, useLayoutEffect } from 'react';
import { SlideUpPopup } from '@/hosted/kit';
import { ScaleButton } from '@/widgets';
import styles from './SpeedMenu.module.css';
import type { VideoHandle } from './VideoCustom';

const rates = [0.25, 0.5, 0.75, 1, 1.25, 1.5, 1.75, 2];

interface SpeedMenuProps {
  /** The film in sight, which gets the chosen speed. */
  film: RefObject<VideoHandle | null>;
  isShown: boolean;
  setShown(isShown: boolean): void;
}

/** A sheet with the speeds of a film. */
export function SpeedMenu({ film, isShown, setShown }: SpeedMenuProps) {
  // Runs before the browser paints, and follows isShown, so the film is told however the sheet was
  // closed.
  useLayoutEffect(() => film.current?.setChoosingSpeed(isShown), [film, isShown]);
  return (
    <SlideUpPopup
      aria-label="Speed"
      isShow={isShown}
      setIsShow={setShown}
      PopupComponent={
        <div className={styles.menu}>
          {rates.map((rate) => (
            <ScaleButton
              key={rate}
              onPress={() => {
                film.current?.setSpeed(rate);
                setShown(false);
              }}
            >
              {rate === 1 ? 'Normal' : rate}
            </ScaleButton>
          ))}
        </div>
      }
    />
  );
}
