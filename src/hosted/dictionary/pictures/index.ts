export { ImageAssets } from './ImageAssets';
export type { Picture } from './picture';
export { subjectNames, subjectPicture } from './subjects';
