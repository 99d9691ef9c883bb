/*
 * Builds the settings tab from the shared screen, to which it gives this dictionary's name, logo
 * and items. Four items are taken ready-made, and two more push a page of their own.
 */
import { ImageAssets, type SettingItem, SettingScreen, settingItems, type TabProps } from '@/hosted/dictionary';
import { BrelLogo } from './BrelLogo';

const { TextSize, Rate, PrivacyPolicy, ShareApp } = settingItems;
/**
 * The navigation is handed in at the press, so the item can be a constant outside of any
 * component.
 */
const About: SettingItem = {
  icon: ImageAssets.ic_about,
  label: 'about',
  press: ({ OrvoRootNavigation }) => OrvoRootNavigation.push('About'),
};
const Help: SettingItem = {
  icon: ImageAssets.ic_help,
  label: 'help',
  press: ({ OrvoRootNavigation }) => OrvoRootNavigation.push('Help'),
};
const items = [TextSize, Rate, PrivacyPolicy, ShareApp, About, Help];

export const Setting = ({ paddingBottomView }: TabProps) => (
  <SettingScreen appName="Brel" logo={<BrelLogo />} items={items} paddingBottomView={paddingBottomView} />
);
