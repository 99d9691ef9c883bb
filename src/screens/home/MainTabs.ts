import type { ColorIconName } from '@/img';

/** The tabs of the home screen, in their order; a title is a key of the text table. */
export const MainTabs = [
  { title: 'AppStore', icon: 'store' },
  { title: 'MyApp', icon: 'library' },
  { title: 'Notifications', icon: 'bell' },
  { title: 'Chat', icon: 'chat' },
  { title: 'Me', icon: 'me' },
] as const satisfies { title: string; icon: ColorIconName }[];
