import { colors as courseColors } from '@/hosted/kit';

const colors = { ...courseColors, greyDark: '#9A9A9A', line: '#c6c6c8' } as const;

export const wordnookColors = { ...colors, primary_color: 'rgb(10,109,246)' } as const;
export const brelColors = { ...colors, primary_color: '#2A73E0' } as const;
