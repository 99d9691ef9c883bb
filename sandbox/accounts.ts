/*
 * Handles sign-in for the sandbox. A session puts a random token beside an account id in the
 * sandbox's memory, and later requests find their account through that token. Phone lookup,
 * one-time codes and password hashes serve the steps before it.
 */
import { randomInt, randomUUID, scryptSync, timingSafeEqual } from 'node:crypto';
import type { Account } from './data/people.ts';
import type { Sandbox } from './sandbox.ts';

const day = 24 * 60 * 60;

/** The token record with which every sign-in ends well. */
export function openSession(sandbox: Sandbox, account: Account) {
  const token = randomUUID();
  sandbox.memory.data.tokens[token] = account.id;
  return {
    access_token: token,
    token_type: 'Bearer',
    expires_in: 30 * day,
    IdAccount: String(account.id),
    UserLogin: account.phone,
  };
}

export function accountOfToken(sandbox: Sandbox, header: string): Account | undefined {
  const { accounts, tokens } = sandbox.memory.data;
  const token = header.replace(/^Bearer /, '');
  // The own-property check keeps inherited names such as "constructor" from passing as tokens.
  return Object.hasOwn(tokens, token) ? accounts.find((account) => account.id === tokens[token]) : undefined;
}

export const accountOfPhone = (sandbox: Sandbox, phone: string): Account | undefined =>
  phone ? sandbox.memory.data.accounts.find((account) => account.phone === phone) : undefined;

/**
 * Small numbers keep their zeros: 42 becomes "000042".
 */
export const newCode = (): string => String(randomInt(1_000_000)).padStart(6, '0');

/** Passwords are kept only as their hash, beside the random text that went into it. */
export function hidePassword(password: string, salt: string = randomUUID()): string {
  return `${salt}:${scryptSync(password, salt, 32).toString('hex')}`;
}

export function isPassword(password: string, hidden: string): boolean {
  const [salt = ''] = hidden.split(':');
  // Hashes again with the stored salt. Both buffers must have equal length or the comparison
  // throws, so `hidden` has to come from hidePassword.
  return timingSafeEqual(Buffer.from(hidePassword(password, salt)), Buffer.from(hidden));
}
