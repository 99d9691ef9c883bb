/** What the start asks for while the screens are still on their way: a script of its own, so that the first one stays small. */
export { askAhead } from '@/screens/store';
