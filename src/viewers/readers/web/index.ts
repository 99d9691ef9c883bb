export { FileSc } from './FileSc';
export { KetPracticeSc } from './KetPracticeSc';
