export { About } from './About';
export { Help } from './Help';
export { Setting } from './Setting';
export { Splash } from './Splash';
