import { appStrings } from '../words';
import { looks } from './looks';
import type { Piece } from './pieces';

export interface HelpRules {
  /** Takes away marks that mean nothing here. */
  clean(line: string): string;
  /** Draws a line; one that follows a bullet is quieter. */
  draw(line: string, hasBullet: boolean): Piece[];
}

/** The lines of a help text. One with "♦" is the bullet of the next; bullets alone are nothing to show. */
export function readHelpLines(help: readonly string[], { clean, draw }: HelpRules): Piece[][] {
  const lines: Piece[][] = [];
  let bullets: Piece[] = [];
  for (const text of help.map(clean)) {
    if (!text.trim()) continue;
    if (text.includes('♦')) {
      bullets.push([`${appStrings.common_shape_play} `, looks.sign]);
      continue;
    }
    lines.push([...bullets, ...draw(text, bullets.length > 0)]);
    bullets = [];
  }
  return lines;
}
