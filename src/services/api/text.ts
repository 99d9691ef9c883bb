import dayjs from 'dayjs';
import { withoutAccents } from '@/core';

/** Local time, as 05/03/2024 07:04:09. */
export const formatDate = (date: Date | string | number): string => dayjs(date).format('DD/MM/YYYY HH:mm:ss');

/** The accent-free form by which texts are searched. */
export const convertVietnameseToEnglish = (text: string): string => withoutAccents(text.toLowerCase());
