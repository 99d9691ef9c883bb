/*
 * Shows the game's menu over the screen and lets it leave in two ways. The cross and a press
 * beside the entries first let them sink and then close the popup, while Settings and Ranking
 * close it at once. The one word the caller can hear comes from Settings; Ranking opens its page
 * by the app's own navigation.
 */
import { BookA, Megaphone, Menu, Settings, Star, Trophy, X } from 'lucide-react';
import { useState } from 'react';
import { ScaleButton } from '@/widgets';
import { usePopup } from '../../popups/shown';
import styles from './MoreOption.module.css';
import type { NamedPopupProps } from './types';

/** Milliseconds in which the entries sink. */
const leaveTime = 200;

/** The game's menu: its entries rise at the lower right. */
export function MoreOption({ callback, onRequestClose }: NamedPopupProps) {
  const { OrvoRootNavigation } = usePopup().foundation;
  // Drives the sinking and the change of the cross into the menu icon, while the popup itself
  // stays.
  const [isActive, setActive] = useState(true);
  const leave = () => {
    setActive(false);
    // Closing right away would remove the entries before they could sink.
    setTimeout(onRequestClose, leaveTime);
  };
  const openSettings = () => {
    // The caller has to listen for 'logout', whatever the entry's label says.
    callback?.('logout');
    onRequestClose();
  };
  const openRanking = () => {
    OrvoRootNavigation.push('AppInfo');
    onRequestClose();
  };
  // The label is also the key of its row, so no two entries may share one.
  const entries = [
    { label: 'Settings', Icon: Settings, color: '#0788c0', onPress: openSettings },
    { label: 'Ranking', Icon: Star, color: '#d97706', onPress: openRanking },
    { label: 'Challenge', Icon: Trophy, color: '#c2410c' },
    { label: 'Dictionary', Icon: BookA, color: '#2f9e55' },
    { label: 'Promotion', Icon: Megaphone, color: '#d04a8c' },
  ];
  return (
    <div className={styles.menu} data-leaving={!isActive || undefined}>
      <button type="button" className={styles.beside} aria-label="Close the menu" tabIndex={-1} onClick={leave} />
      {entries.map(({ label, Icon, color, onPress }) => (
        <div key={label} className={styles.entry}>
          <ScaleButton onPress={onPress}>
            {label}
            <span style={{ color }}>
              <Icon />
            </span>
          </ScaleButton>
        </div>
      ))}
      <button type="button" className={styles.close} aria-label="Close" onClick={leave}>
        {isActive ? <X /> : <Menu />}
      </button>
    </div>
  );
}
