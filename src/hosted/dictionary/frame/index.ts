export { ListFrame } from './ListFrame';
export { ScreenFrame } from './ScreenFrame';
export { SearchBox } from './SearchBox';
