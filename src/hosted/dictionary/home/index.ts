export { Recents } from './Recents';
export { type HomeTab, TabbedHome } from './TabbedHome';
export { TabSwitcher } from './TabSwitcher';
