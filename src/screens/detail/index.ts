/** The page of one app, and the full-screen preview of its pictures and films. */
export { AppDetail } from './AppDetail';
export { Previews } from './Previews';
