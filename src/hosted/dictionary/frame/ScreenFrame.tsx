import type { CSSProperties, ReactNode } from 'react';
import { useBackHandler } from '@/platform';
import { useDictionary } from '../DictionaryProvider';
import { leaveDictionary } from '../leaveDictionary';
import { ImageAssets } from '../pictures';
import styles from './ScreenFrame.module.css';

export interface ScreenFrameProps {
  title: string;
  backButtonVisiable?: boolean;
  /** The arrow is there although nothing lies below. */
  canBackPelorin?: boolean;
  /** Where arrows don't always leave the dictionary: what the arrow and the device's own Back do. */
  onBack?(): void;
  rightComponent?(): ReactNode;
  styleTitle?: CSSProperties;
  containerStyle?: CSSProperties;
}

/** Title bar of a screen, which also hears the device's own Back. */
export function ScreenFrame({
  title,
  backButtonVisiable = false,
  canBackPelorin = false,
  onBack,
  rightComponent,
  styleTitle,
  containerStyle,
}: ScreenFrameProps) {
  const dictionary = useDictionary();
  const { DeviceUtils, I18n, edition } = dictionary;
  const back = edition.arrowLeaves ? () => leaveDictionary(dictionary) : onBack;
  useBackHandler(() => {
    // What has an arrow of its own inside is asked before.
    if (edition.arrowLeaves && backButtonVisiable) return false;
    back?.();
    return true;
  });
  const right = rightComponent?.();
  return (
    <header
      className={styles.bar}
      style={{ paddingTop: DeviceUtils.normalize(DeviceUtils.detachDevice(50, 25, 30)), ...containerStyle }}
    >
      {(backButtonVisiable || canBackPelorin) && (
        <button type="button" className={styles.back} aria-label={I18n.inLanguage('Back', 'Quay lại')} onClick={back}>
          <ImageAssets.ic_back strokeWidth={2.4} />
        </button>
      )}
      <h1 style={styleTitle}>{title}</h1>
      {right && <div className={styles.right}>{right}</div>}
    </header>
  );
}
