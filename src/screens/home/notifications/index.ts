/** The tab "Notifications" of the home screen. */
export { Notification } from './Notification';
