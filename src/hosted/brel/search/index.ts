export { Recents } from './Recents';
export { SearchWord } from './SearchWord';
