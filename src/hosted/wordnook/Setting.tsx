/*
 * Fills the shared settings screen with this dictionary's name, logo and choice of items, and adds
 * a footer with the maker and the current year.
 */
import { SettingScreen, settingItems, type TabProps, useDictionary } from '@/hosted/dictionary';
import styles from './Setting.module.css';
import { WordnookLogo } from './WordnookLogo';

const { TextSize, Rate, Language, PrivacyPolicy, ShareApp } = settingItems;
/**
 * Built once outside the component, so SettingScreen receives the same array at each render.
 */
const items = [TextSize, Rate, Language, PrivacyPolicy, ShareApp];

export function Setting({ paddingBottomView }: TabProps) {
  const t = useDictionary().I18n.useTexts();
  return (
    <SettingScreen
      appName="English Vietnamese Wordnook"
      logo={<WordnookLogo />}
      items={items}
      paddingBottomView={paddingBottomView}
    >
      <footer className={styles.maker}>
        {t('setting_title_develop')}
        <b>Pelorin</b>
        <small>{`© Pelorin ${new Date().getFullYear()}`}</small>
      </footer>
    </SettingScreen>
  );
}
