export { ListFrame, type ListFrameProps } from './ListFrame';
export { leaveField } from './leaveField';
export { ScreenFrame } from './ScreenFrame';
export { SearchBox } from './SearchBox';
