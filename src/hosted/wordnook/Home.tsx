import { type HomeTab, ImageAssets, Recents, TabbedHome, type TabProps } from '@/hosted/dictionary';
import { WordDetail } from './entry';
import { SearchWord } from './SearchWord';
import { WordnookLogo } from './WordnookLogo';

const RecentWords = (props: TabProps) => <Recents {...props} WordDetail={WordDetail} logo={<WordnookLogo />} />;

const HomeTabs: HomeTab[] = [
  { name: 'recent', icon: ImageAssets.ic_clock, component: RecentWords },
  { name: 'search', icon: ImageAssets.ic_search, component: SearchWord },
];

export const Home = () => <TabbedHome tabs={HomeTabs} startsAt={1} />;
