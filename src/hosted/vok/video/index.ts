export { SpeedMenu } from './SpeedMenu';
export { VideoCustom } from './VideoCustom';
