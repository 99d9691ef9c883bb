import type { Unit } from '../course/records';

export const unitTitle = ({ name, title = '' }: Unit): string => (name ? `${name}: ${title}` : title);
