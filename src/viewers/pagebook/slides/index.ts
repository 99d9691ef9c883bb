export { MEVSlide } from './MEVSlide';
