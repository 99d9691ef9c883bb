export { type SettingItem, SettingScreen, settingItems } from './SettingScreen';
