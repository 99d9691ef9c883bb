/** The tab "Me": sign-in, profile and settings. */
export { ProfileTab } from './ProfileTab';
