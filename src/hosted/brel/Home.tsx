/*
 * Sets up the tabs of the home screen, each with its name, its icon and the component it shows,
 * and hands them to TabbedHome.
 */
import { type HomeTab, ImageAssets, TabbedHome } from '@/hosted/dictionary';
import { Collection } from './collection';
import { Discovery } from './discovery';
import { Recents, SearchWord } from './search';
import { Setting } from './settings';

/**
 * startsAt below is a plain number, so look at it again whenever tabs are added or moved.
 */
const HomeTabs: HomeTab[] = [
  { name: 'recent', icon: ImageAssets.ic_clock, component: Recents },
  { name: 'collection', icon: ImageAssets.ic_collection, component: Collection },
  { name: 'search', icon: ImageAssets.ic_search, component: SearchWord },
  { name: 'discovery', icon: ImageAssets.ic_extra, component: Discovery },
  { name: 'setting', icon: ImageAssets.ic_setting, component: Setting },
];

export const Home = () => <TabbedHome tabs={HomeTabs} startsAt={2} hump="plain" />;
