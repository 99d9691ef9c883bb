export { SpeedMenu } from './SpeedMenu';
export { useSubtitles } from './useSubtitles';
export { filmSize, VideoCustom, type VideoHandle } from './VideoCustom';
