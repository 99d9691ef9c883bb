/** Online support, as a tab and inside the page of an app. */
export { chatTitle } from './ChatPage';
export { SupportOnline } from './SupportOnline';
