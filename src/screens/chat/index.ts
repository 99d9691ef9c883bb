/** Online support, as a tab and inside the page of an app. */
export { SupportOnline } from './SupportOnline';
