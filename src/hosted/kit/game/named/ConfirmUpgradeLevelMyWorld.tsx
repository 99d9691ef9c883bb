/*
 * Shows a building with its present level, the next one and the price, and takes the user's
 * choice. All it shows is read from the popup's text, and pictures, title or amounts that are
 * missing are left out. Both buttons go through one function that answers the caller and then
 * closes.
 */
import type { CSSProperties } from 'react';
import { ScaleButton } from '@/widgets';
import { formatNumberToMoney } from '../../format';
import { usePopup } from '../../popups/shown';
import { PopupGradientButton } from '../../widgets/PopupGradientButton';
import { Coin, Diamond } from '../pictures';
import { amountOf } from '../prices';
import styles from './ConfirmUpgradeLevelMyWorld.module.css';
import { type NamedPopupProps, readRecord } from './types';

interface UpgradeLevelData {
  /** Handed back with the choice. */
  type: unknown;
  /**
   * Without a title the heading is left out.
   */
  title: string;
  /** Addresses of the building, and of what lies behind it. */
  image: string;
  imageBackground: string;
  imageStyle: CSSProperties;
  /**
   * Has to be a number, because the next level is this plus one: 3 asks about level 4, while the
   * text '3' would show 31. A missing level counts as 0.
   */
  currentLevel: number;
  /** The price. */
  point: number | string;
  /**
   * Each amount is shown on its own terms: one for which amountOf gives null disappears together
   * with its icon.
   */
  diamond: number | string;
}

/** Asks whether a building is to have its next level. */
export function ConfirmUpgradeLevelMyWorld({ popupData, callback, onRequestClose }: NamedPopupProps) {
  const { DeviceUtils } = usePopup().foundation;
  const {
    type,
    title,
    image,
    imageBackground,
    imageStyle,
    currentLevel = 0,
    point,
    diamond,
  } = readRecord<UpgradeLevelData>(popupData) ?? {};
  // Returns the handler instead of running it, so it can be called while drawing. The caller hears
  // of the choice before the popup closes.
  const choose = (choice: 'agree' | 'reject') => () => {
    // The type tells the caller what the choice was about. Without one, or with 0 or an empty
    // text, the popup closes and no answer is given.
    if (type) callback?.(type, choice);
    onRequestClose();
  };
  return (
    <div className={styles.popup}>
      <div className={styles.header} style={{ height: DeviceUtils.ifIphone6(180, 200) }}>
        {imageBackground && <img className={styles.ground} src={imageBackground} alt="" />}
        {image && <img className={styles.building} src={image} alt="" style={imageStyle} />}
      </div>
      <div className={styles.panel}>
        {title && <h2>{title}</h2>}
        <p>Current level {currentLevel}</p>
        <p>Are you sure to upgrade this building to level {currentLevel + 1} with </p>
        <div className={styles.price}>
          {amountOf(point) !== null && (
            <span>
              <Coin aria-label="Points" aria-hidden={false} role="img" /> {formatNumberToMoney(point)}
            </span>
          )}
          {amountOf(diamond) !== null && (
            <span>
              <Diamond aria-label="Diamonds" aria-hidden={false} role="img" /> {formatNumberToMoney(diamond)}
            </span>
          )}
        </div>
      </div>
      <PopupGradientButton
        title="UPGRADE"
        containerStyle={{ width: '50%', marginTop: 20 }}
        contentStyle={{ height: 40 }}
        titleStyle={{ fontSize: 17 }}
        onTapped={choose('agree')}
      />
      <ScaleButton className={styles.cancel} onPress={choose('reject')}>
        CANCEL
      </ScaleButton>
    </div>
  );
}
