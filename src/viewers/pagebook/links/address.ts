/** Scheme and host may be written in any letters; in the rest of an address capitals count. */
const inPlainLetters = (address: string): string =>
  address.replace(
    /^([a-z]+:\/\/)([^/?#]*@)?([^/?#]*)/i,
    (_, scheme: string, user = '', host: string) => `${scheme.toLowerCase()}${user}${host.toLowerCase()}`,
  );

/** An address as it is kept; null when it is none that can be opened. */
export function webAddress(typed: string): string | null {
  const address = inPlainLetters(typed.trim());
  return /^https?:\/\/./.test(address) && address.includes('.') ? address : null;
}

/** The same for an address that may have been typed without its beginning. */
export const addressToOpen = (typed: string): string | null =>
  webAddress(/^https?:\/\//i.test(typed.trim()) ? typed : `https://${typed.trim()}`);
