const secretNames = /authorization|password|passwd|token|secret|^otp$/i;
const secretTexts = /\b(Basic|Bearer)\s+[\w+/=.~-]+|((?:token|password|otp)["']?\s*[=:]\s*["']?)[^\s"'&,;}]+/gi;

/** A copy of `value` in which passwords, tokens and authorization values are blotted out. */
export function withoutSecrets(value: unknown, depth = 0): unknown {
  if (typeof value === 'string') return value.replace(secretTexts, (_, scheme, name) => `${scheme ? `${scheme} ` : name}…`);
  if (value === null || typeof value !== 'object') return value;
  if (value instanceof Error) return withoutSecrets(value.stack || `${value.name}: ${value.message}`);
  if (depth > 4) return '…';
  if (Array.isArray(value)) return value.map((item) => withoutSecrets(item, depth + 1));
  if (Object.getPrototypeOf(value) !== Object.prototype) return String(value);
  const entries = Object.entries(value).map(([name, item]) => [
    name,
    secretNames.test(name) ? '…' : withoutSecrets(item, depth + 1),
  ]);
  return Object.fromEntries(entries);
}

const clean = (values: unknown[]) => values.map((value) => withoutSecrets(value));

/** The only way to the console. Plain lines are for developers; warnings and errors are always written. */
export const logger = {
  info(...values: unknown[]): void {
    if (import.meta.env?.DEV) console.info(...clean(values));
  },
  warn(...values: unknown[]): void {
    console.warn(...clean(values));
  },
  error(...values: unknown[]): void {
    console.error(...clean(values));
  },
};
