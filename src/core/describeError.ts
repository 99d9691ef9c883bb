/** An uncaught script error as the log server gets it. */
interface ExceptionRecord {
  Message: string;
  Exception: string;
}

const stackHead = 99;

/** Null for an error that says nothing worth logging. */
export function describeError(error: unknown, isFatal: boolean): ExceptionRecord | null {
  if (error === null || error === undefined) return null;
  const { name, message, stack } = error as Partial<Error>;
  const text = String(message || error);
  if (!isFatal) return { Message: text, Exception: String(name || error) };
  if (!name || !stack) return null;
  // Some browsers begin the stack with the message, which the record names already.
  const functions = stack.replace(`${name}: ${message}`, '').trimStart();
  const head = (functions.split('@')[0] ?? '').slice(0, stackHead);
  return { Message: text, Exception: `isFatal:  ${name} ${message}.-------Function: ${head}` };
}
