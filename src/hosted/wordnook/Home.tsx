/*
 * Sets up the five tabs of the dictionary's home and hands them to TabbedHome. RecentWords binds
 * this dictionary's own entry view and logo to the shared Recents list.
 */
import { type HomeTab, ImageAssets, Recents, TabbedHome, type TabProps } from '@/hosted/dictionary';
import { Extra } from './Extra';
import { WordDetail } from './entry';
import { Favorites } from './Favorites';
import { SearchWord } from './SearchWord';
import { Setting } from './Setting';
import { WordnookLogo } from './WordnookLogo';

const RecentWords = (props: TabProps) => <Recents {...props} WordDetail={WordDetail} logo={<WordnookLogo />} />;

/**
 * Home's startsAt is a position in this array: counted from zero, 2 is search, so moving tabs
 * means changing it too.
 */
const HomeTabs: HomeTab[] = [
  { name: 'recent', icon: ImageAssets.ic_clock, component: RecentWords },
  { name: 'favorite', icon: ImageAssets.ic_love, component: Favorites },
  { name: 'search', icon: ImageAssets.ic_search, component: SearchWord },
  { name: 'extra', icon: ImageAssets.ic_extra, component: Extra },
  { name: 'setting', icon: ImageAssets.ic_setting, component: Setting },
];

export const Home = () => <TabbedHome tabs={HomeTabs} startsAt={2} />;
