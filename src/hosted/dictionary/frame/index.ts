export { ListFrame, type ListFrameProps } from './ListFrame';
export { ScreenFrame } from './ScreenFrame';
export { SearchBox } from './SearchBox';
