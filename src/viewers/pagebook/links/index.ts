/** Web links that users pin to pages and slides. */
export { LinkComponent } from './LinkComponent';
export { ViewBtnLink } from './ViewBtnLink';
