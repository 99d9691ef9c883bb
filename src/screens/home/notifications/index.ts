/** The tab "Notifications" of the home screen. */
export { Notification, type NotificationProps } from './Notification';
