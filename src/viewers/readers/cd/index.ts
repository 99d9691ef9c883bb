export { CDRomScreenSc } from './CDRomScreenSc';
