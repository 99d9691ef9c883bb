import type { LmsPostFile } from '@/core';

export const nameOf = ({ Title, FileName }: LmsPostFile): string => Title || FileName;

/** As it is read to who doesn't see the tile, with how many more files it stands for. */
export const labelOf = (file: LmsPostFile, more: number): string => (more > 0 ? `${nameOf(file)}, +${more}` : nameOf(file));
