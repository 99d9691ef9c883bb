export { SoundList } from './SoundList';
export { useSymbolSounds } from './useSymbolSounds';
export { VerbTable } from './VerbTable';
