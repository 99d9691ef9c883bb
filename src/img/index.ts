/**
 * The look of Pelorin. Everything is drawn in the palette of `theme.css`; take from here before you draw.
 *
 * | component    | draws                                                     | shape              |
 * |--------------|-----------------------------------------------------------|--------------------|
 * | `Logo`       | Pelo and the name                                         | 376 × 183          |
 * | `Mascot`     | Pelo the pelican; `pose` hello, read, search, sleep, oops, cheer (empty lists, results, notices) | square |
 * | `ColorIcon`  | a coloured thing by `name` (tabs, kinds of apps, notices, prizes) | square     |
 * | `Candy`      | a thick shiny button face with any icon of lucide-react   | square             |
 * | `Stars`      | a row of stars, `value` of them earned                    | 51 × 48 each       |
 * | `Ribbon`     | a banner around a title                                   | follows its text   |
 * | `Cover`      | a stand-in for a missing cover, by title and kind of app  | fills its box      |
 * | `Backdrop`   | a landscape behind a screen: meadow, sea, night, plain    | fills its box      |
 * | `BusyPicture`| Pelo waiting, in motion                                   | 520 × 220          |
 * | `noAvatar`   | address of a picture for who has none of their own       | square             |
 *
 * Plain line icons come from `lucide-react`. Pictures of one screen alone lie in a folder of their own, as SVG files.
 */
export { Backdrop } from './Backdrop';
export { BusyPicture } from './BusyPicture';
export { Candy } from './Candy';
export { ColorIcon, type ColorIconName } from './ColorIcon';
export { Cover } from './Cover';
export { LmsImages, LmsMediaIcons } from './LmsImages';
export { Logo } from './Logo';
export { Mascot, type MascotPose } from './Mascot';
export { default as noAvatar } from './noAvatar.svg';
export { Ribbon } from './Ribbon';
export { Stars } from './Stars';
