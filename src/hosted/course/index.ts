/** What the course app and the practice tests share: their user, the sign-in, and the screen that waits for it. */
export { ApiPaths, withId } from './ApiPaths';
export * from './account';
export type { CourseApp } from './authentication';
export { CourseRoot } from './CourseRoot';
export { type Delivery, makeDelivery, type Outcome } from './delivery';
export { HeaderScreen } from './HeaderScreen';
export type { HandOff } from './handOff';
export { LoadingScreen } from './LoadingScreen';
export { makeCourseApp } from './makeCourseApp';
export { Page } from './Page';
export { SkyScreen } from './SkyScreen';
export { shop } from './shop';
export { answer, type Receive, testCatalogue, watchTestCatalogue } from './testCatalogue';
