export { type MediaSource, VideoPlayer, type VideoPlayerProps, type VideoPlayerRef } from './VideoPlayer';
