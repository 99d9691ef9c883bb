/** What hangs on a post: pictures, films, sounds and documents, in the post and over the whole screen. */
export { Files } from './Files';
export { FullScreenManagement } from './FullScreenManagement';
