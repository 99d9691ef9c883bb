export { CheckupSc } from './CheckupSc';
