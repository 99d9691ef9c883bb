import { answerFile, kept } from '../files.ts';
import type { Service } from '../service.ts';

const month = 30 * 24 * 60 * 60;

/** The letters of the pages that a server delivers. They hardly ever change, so that a browser fetches them once. */
export function addLetters(service: Service): void {
  service.get('/letters/:file{(latin|vietnamese)\\.woff2}', (c) => answerFile(c, kept(`letters/${c.req.param('file')}`), month));
}
