export { WordDetail } from './WordDetail';
