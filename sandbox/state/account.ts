import { type Account, accounts } from '../data/people.ts';

interface SentCode {
  phone: string;
  code: string;
  transaction: string;
  /** 1 by SMS, 2 by a push message to the account's open app. */
  method: number;
  sentAt: number;
}

export const account = {
  accounts: (): Account[] => structuredClone(accounts),
  codes: (): Record<string, SentCode> => ({}),
  /** Access tokens and the accounts that they were given to. */
  tokens: (): Record<string, number> => ({}),
};
