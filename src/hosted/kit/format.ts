/** Characters 3 to 10 of a number in hexadecimal: of the clock the ones that change, of a fraction its first digits. */
const piece = (value: number): string => `${value.toString(16)}0000000`.slice(2, 10);

/** A new identifier. Those made at the same moment begin alike. */
export function nextUUID(): string {
  const four = () => {
    const digits = piece(Math.random());
    return `-${digits.slice(0, 4)}-${digits.slice(4)}`;
  };
  return piece(Date.now()) + four() + four() + piece(Math.random());
}

/** Commas between groups of three digits. A fraction has one in place of its point, and groups of its own. */
export function formatNumberToMoney(value: unknown, withUnit = false, _?: unknown, unit = 'VND'): string {
  const amount = Number(value);
  let written = '0';
  if (value && amount) {
    written = String(Math.abs(amount))
      .split('.')
      .map((digits) => digits.replace(/\B(?=(\d{3})+$)/g, ','))
      .join(',');
    if (amount < 0) written = `-${written}`;
  }
  return withUnit ? `${written} ${unit}` : written;
}

/** 0 for what is no amount; an empty text stays. */
export const formatMoneyToNumber = (text: string): number | string => (text ? Number(text.replace(/[,đ. ]/g, '')) || 0 : text);

/** The number as it is dialled within the country. */
export function formatPhoneNumberVN(text: string): string {
  if (!text) return text;
  const digits = text.replace(/\D/g, '').replace(/^84/, '0').replace(/^00/, '0');
  return digits.startsWith('0') ? digits : `0${digits}`;
}

export const isValidPhoneNumber = (text: string): boolean =>
  Boolean(text) && formatPhoneNumberVN(text).length === 10 && text.length !== 11;

/** Null for an empty text, nothing for one that is no JSON. */
export function parseJson<Value = unknown>(
  text: string | null | undefined,
  revive?: (key: string, value: unknown) => unknown,
): Value | null | undefined {
  if (!text) return null;
  try {
    return JSON.parse(text, revive);
  } catch {
    return undefined;
  }
}

export const parseBool = (text: string | null | undefined): boolean => ['True', 'TRUE', 'true'].includes(text ?? '');

/** Fields and values encoded and joined for an address, without a question mark. */
export const convertToQueryString = (record: Record<string, string | number | boolean>): string =>
  Object.entries(record)
    .map((field) => field.map(encodeURIComponent).join('='))
    .join('&');

/** For `JSON.parse`: servers write null for what a record lacks. In a list it keeps its place. */
export function leaveOutNulls(this: unknown, key: string, value: unknown): unknown {
  return value === null && key !== '' && !Array.isArray(this) ? undefined : value;
}
