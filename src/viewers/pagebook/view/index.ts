/** The pages themselves: pictures, what lies on them, and how they turn. */
export { PageFlip } from './PageFlip';
