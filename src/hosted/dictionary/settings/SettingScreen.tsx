/*
 * Draws the settings of a dictionary as a list of rows and holds the stock of rows to choose from.
 * The caller passes its rows in; the screen drops those whose address is not configured and hands
 * the dictionary to the press of each that is left. A row then opens a bottom sheet or leads out
 * of the app, so the rows themselves keep no state.
 */
import type { ReactNode } from 'react';
import { getDeviceInfo, getURLAppStore, openAppStore, settingsOf } from '@/hosted/kit';
import { openOutside, share } from '@/platform';
import { useDictionary } from '../DictionaryProvider';
import { ScreenFrame } from '../frame';
import { leaveDictionary } from '../leaveDictionary';
import type { Dictionary } from '../makeDictionary';
import { ImageAssets, type Picture } from '../pictures';
import { getTextSize } from '../textSize';
import { LanguagePicker } from './LanguagePicker';
import styles from './SettingScreen.module.css';
import { TextSizeSetting } from './TextSizeSetting';

export interface SettingItem {
  icon: Picture;
  /** Key of its text. */
  label: string;
  /**
   * Receives the dictionary at the time of the press, which lets the items be constants outside
   * any component.
   */
  press(dictionary: Dictionary): void;
}

/** What dictionaries let their users set, and where they lead. Each chooses its rows from these and its own. */
export const settingItems = {
  TextSize: {
    icon: ImageAssets.ic_resize_text,
    label: 'setting_text_size',
    // The stored size is read at each press, so a sheet opened again starts from the last choice.
    // With nothing valid stored it starts at 'Medium', which adds 0 points.
    press: ({ PopupManager, DeviceUtils }) =>
      PopupManager.showBottomSheet(TextSizeSetting, {
        heightContainer: DeviceUtils.normalize(400),
        typeTextSize: getTextSize() ?? 'Medium',
      }),
  },
  Rate: {
    icon: ImageAssets.ic_star_border_blue,
    label: 'setting_rate_us',
    press: ({ name }) => openAppStore(name),
  },
  Language: {
    icon: ImageAssets.ic_language,
    label: 'setting_language',
    press: ({ PopupManager, DeviceUtils }) =>
      PopupManager.showBottomSheet(LanguagePicker, { heightContainer: DeviceUtils.normalize(230) }),
  },
  PrivacyPolicy: {
    icon: ImageAssets.ic_privacy,
    label: 'setting_policy',
    // SettingScreen leaves this row out when the address is absent or empty, so the fallback
    // mainly satisfies the type.
    press: ({ name }) => openOutside(settingsOf(name).Url_Privacy ?? ''),
  },
  ShareApp: {
    icon: ImageAssets.ic_share,
    label: 'setting_share_app',
    press: ({ name }) => void share({ url: getURLAppStore(name) }),
  },
} satisfies Record<string, SettingItem>;

interface SettingScreenProps {
  appName: string;
  logo: ReactNode;
  /**
   * Drawn in this order. The label is also the React key, so no two items may share one.
   */
  items: readonly SettingItem[];
  paddingBottomView?: number;
  /** Below the rows. */
  children?: ReactNode;
}

export function SettingScreen({ appName, logo, items, paddingBottomView, children }: SettingScreenProps) {
  const dictionary = useDictionary();
  const t = dictionary.I18n.useTexts();
  const { PrivacyPolicy, Rate, ShareApp } = settingItems;
  // Rows that would lead nowhere. Rate and ShareApp depend on the same store address, so they go
  // together.
  const missing: SettingItem[] = [
    ...(settingsOf(dictionary.name).Url_Privacy ? [] : [PrivacyPolicy]),
    ...(getURLAppStore(dictionary.name) ? [] : [Rate, ShareApp]),
  ];
  // Compares object identity, not labels: a dictionary has to pass the very objects of
  // settingItems, since a copy of PrivacyPolicy would stay in the list even without an address.
  const rows = items.filter((item) => !missing.includes(item));
  const { versionApp, buildNumber } = getDeviceInfo();
  return (
    <div className={`${styles.screen} ${styles[dictionary.edition.name]}`}>
      <ScreenFrame title={t('setting_title')} canBackPelorin onBack={() => leaveDictionary(dictionary)} />
      <div className={styles.app}>
        <span className={styles.logo}>{logo}</span>
        <p>
          <b>{appName}</b>
          {`Version ${versionApp} build ${buildNumber}`}
        </p>
      </div>
      <div className={styles.panel} style={{ paddingBottom: paddingBottomView }}>
        <ul>
          {rows.map(({ icon: Icon, label, press }) => (
            <li key={label}>
              <button type="button" onClick={() => press(dictionary)}>
                <Icon />
                <span>{t(label)}</span>
                <ImageAssets.ic_arrow_right />
              </button>
            </li>
          ))}
        </ul>
        {children}
      </div>
    </div>
  );
}
