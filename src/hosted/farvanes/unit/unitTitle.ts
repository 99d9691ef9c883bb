/*
 * Joins name and title with a colon, or gives the title alone.
 */
import type { Unit } from '../server/records';

export const unitTitle = ({ name, title = '' }: Unit): string => (name ? `${name}: ${title}` : title);
