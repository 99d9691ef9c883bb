export { ControlLayer } from './ControlLayer';
export { remainingTime, timeText } from './rules';
export { usePlayback } from './usePlayback';
export { VideoPlayer, type VideoPlayerRef } from './VideoPlayer';
