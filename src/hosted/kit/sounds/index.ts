export { playSound, SoundManager } from './SoundManager';
