/** An amount, or none where the value doesn't read as a number. */
export function amountOf(value: unknown): number | null {
  if (typeof value !== 'number' && (typeof value !== 'string' || value.trim() === '')) return null;
  const amount = Number(value);
  return Number.isNaN(amount) ? null : amount;
}

/** A missing balance counts as nothing; what is no price can't be paid. */
export const covers = (balance: number | undefined, price: unknown): boolean =>
  typeof price === 'number' && !Number.isNaN(price) && (balance ?? 0) >= price;
