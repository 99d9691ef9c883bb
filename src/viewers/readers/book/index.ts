export { BookSc } from './BookSc';
