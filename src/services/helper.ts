import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import 'dayjs/locale/vi';
import { AppGlobals, config } from '@/core';
import { device, keyValue, logger, pictureSize, stage } from '@/platform';

dayjs.extend(customParseFormat);
dayjs.extend(localizedFormat);
// For the whole process and in both languages: dates of lessons and courses are always read in Vietnamese.
dayjs.locale('vi');

const isVietnamese = () => AppGlobals.Language === 1;

/** Parts of a date-time text as they stand in it: nothing is moved to another time zone. */
function partsOf(text: string) {
  const [date = '', time = ''] = text.split('T');
  const [year, month, day] = date.split('-');
  const [hours = '', minutes = ''] = time.split(':');
  return { date: [day, month, year].join('/'), hours, minutes, isAfternoon: Number(hours) > 11 };
}

export const helper = {
  /** Sides of the screen, whichever way the device is held: the height is the long one. */
  getDimensionScreen: () => ({ height: stage.long, width: stage.short }),
  getDimensionWindow: () => ({ height: stage.long, width: stage.short }),

  /** The natural size of an image. */
  getImageDimension: (address: string): Promise<{ width: number; height: number }> => pictureSize(address, 10_000),

  /** The root of the server of `url`, with a folder if given; the main site for an address of its own or none at all. */
  getDomain(url: string | null | undefined, suffix = ''): string {
    const main = config.BaseUrlPelorin;
    if (!url || url.includes(main) || !/^https?:\/\//.test(main)) return main;
    return `${url.split('/').slice(0, 3).join('/')}/${suffix}${suffix && '/'}`;
  },

  /** 60000 becomes 60.000 in Vietnamese and 60,000 in English. */
  FormatCurrency(value: number | string | null | undefined): string | 0 {
    if (!value || value === '0') return 0;
    return String(value).replace(/\B(?=(.{3})+$)/g, isVietnamese() ? '.' : ',');
  },

  /** Local time without a zone, as 2024-03-05T09:07:02. */
  formatDateLog: (value: string | Date): string => dayjs(value).format('YYYY-MM-DDTHH:mm:ss'),

  /** 2024-03-05T09:07:02 becomes 05/03/2024. */
  FormatDate: (value: string): string => partsOf(value).date,

  /** Weekday, date and time in words; null for an empty value. */
  FormateDateType(value: string | null | undefined, pattern?: string): string | null {
    return value ? dayjs(value, pattern).format('llll') : null;
  },

  /** 2024-03-05T13:07:00 becomes "1:07 chiều ; 05/03/2024". */
  FormatTime_year(value: string): string {
    const { date, hours, minutes, isAfternoon } = partsOf(value);
    const marker = isVietnamese() ? (isAfternoon ? 'chiều' : 'sáng') : isAfternoon ? 'p.m' : 'a.m';
    return `${Number(hours) > 12 ? Number(hours) - 12 : Number(hours)}:${minutes} ${marker} ; ${date}`;
  },

  /** 2024-03-05T13:07:00 becomes "13:07 p.m". */
  FormatTime(value: string): string {
    const { hours, minutes, isAfternoon } = partsOf(value);
    return `${hours}:${minutes} ${isAfternoon ? 'p.m' : 'a.m'}`;
  },

  /** Initials for a person without a picture. */
  getCharaterName(name: string | null | undefined): string {
    const [first = '', second] = (name ?? '').trim().split(/\s+/);
    return second ? `${[...first][0]}${[...second][0]}` : [...first].slice(0, 2).join('');
  },

  /** Takes six hexadecimal digits, with or without "#". */
  hexToRgb(colour: string): { r: number; g: number; b: number } | null {
    if (!/^#?[\da-f]{6}$/i.test(colour)) return null;
    const value = Number.parseInt(colour.slice(-6), 16);
    return { r: value >> 16, g: (value >> 8) & 255, b: value & 255 };
  },

  rgbToHex: (r: number, g: number, b: number): string =>
    `#${[r, g, b].map((part) => part.toString(16).padStart(2, '0')).join('')}`,

  /** The text without its part number `index`: a/b/c without part 0 is b/c. */
  removeStringWithSplit(text = '', separator = '', index = 0): string {
    try {
      return text
        .split(separator)
        .filter((_, position) => position !== index)
        .join(separator);
    } catch (error) {
      logger.error('Error in function helper.removeStringWithSplit: ', error);
      return text;
    }
  },

  /** Leaves the record that a hosted app reads when it starts: which app, whose data and what the opener adds. */
  async setDataTranfer(data: ({ AppId: number } & Record<string, unknown>) | null | undefined): Promise<boolean> {
    if (!data?.AppId) return false;
    const IdAccount = keyValue.get('IdAccount') ?? '';
    keyValue.set('DataTranfer', JSON.stringify({ ...data, IdAccount, IdDevice: IdAccount ? '' : device.uniqueId }));
    return true;
  },
};
