export { WhileWatchingStage } from './WhileWatchingStage';
