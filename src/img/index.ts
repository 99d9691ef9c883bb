export { BusyPicture } from './BusyPicture';
export { Logo } from './Logo';
export { Mascot, type MascotPose } from './Mascot';
