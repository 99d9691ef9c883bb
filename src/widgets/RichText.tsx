import { later, Nothing } from './later';

/** A server's text in HTML. What cleans it is fetched with the first of them: the first screens show none. */
export const RichText = later(() => import('./CleanText').then(({ CleanText }) => CleanText), Nothing, Nothing);
