import type { LmsPostFile } from '@/core';

export const nameOf = ({ Title, FileName }: LmsPostFile): string => Title || FileName;
