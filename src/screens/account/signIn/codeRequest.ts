import { type CodeAnswer, type SendMethod, type TextKey, UIStrings } from '@/core';
import { keyValue } from '@/platform';

/** Asking for a one-time code: which numbers are sent, what an answer means, and what is kept of it. */

export const digitsOf = (text: string): string => text.replace(/\D/g, '');

/** What is wrong with a phone number, of which only the digits are left. */
export function faultOf(phone: string): TextKey | null {
  if (!phone) return 'PhoneIsRequired';
  if (phone.length < 9) return 'PhoneNumberMustBeMoreThan9Characters';
  return phone.length > 11 ? 'PhoneNumberLessThan12Characters' : null;
}

/** Seconds until the next code may be asked for. */
export const longestWait = 120;

export const waitOf = (answer: CodeAnswer): number => Math.floor((answer.Obj?.TotalMilisecond ?? 0) / 1000) || longestWait;

/** Why there is no code, in the language of the position. */
export function refusalOf(answer: CodeAnswer | undefined, language: 0 | 1): string {
  if (answer?.Code === 1 && answer.Obj?.SendMethod === 2) return UIStrings.NoMessageSucessfullyPushed[language];
  if (answer?.Code === 14) return UIStrings.PhoneInvalid[language];
  return answer?.Message || UIStrings.ErrorInProcessing[language];
}

/** The request that a typed code belongs to. */
export interface CodeRequest {
  Phone: string;
  Transactionid: string;
  SendMethod: SendMethod;
}

const key = 'DATA_OTP';

/** A code is on its way, or an earlier one still holds: either way this is the request to check it with. */
export function keepRequest(Phone: string, { Code, Obj }: CodeAnswer): void {
  if ((Code !== 0 && Code !== 6) || !Obj?.TransactionId) return;
  const request: CodeRequest = { Phone, Transactionid: Obj.TransactionId, SendMethod: Obj.SendMethod };
  keyValue.set(key, JSON.stringify(request));
}

/** The last request, if it was for this number. */
export function requestFor(phone: string): CodeRequest | null {
  try {
    const request: CodeRequest | null = JSON.parse(keyValue.get(key) ?? 'null');
    return request?.Phone === phone ? request : null;
  } catch {
    // The parser's message would quote the record.
    return null;
  }
}
