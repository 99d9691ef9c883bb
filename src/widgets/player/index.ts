export { remainingTime, timeText } from './rules';
export { usePlayback } from './usePlayback';
export { type MediaSource, VideoPlayer, type VideoPlayerProps, type VideoPlayerRef } from './VideoPlayer';
