/** Ends the program with one sentence that says what to do, never with a stack trace. */
export function fail(sentence) {
  console.error(`\n${sentence}\n`);
  process.exit(1);
}

const readOnly = (path = 'This folder') => `${path} can’t be written: give yourself the right to do so and start again.`;
/** What to do about an error of the system, by its code. */
export const sentences = {
  ENOSPC: () => 'The disk is full: free some space and start again.',
  EACCES: readOnly,
  EPERM: readOnly,
  EROFS: readOnly,
};

/** Everything that nobody caught ends here. */
function failPlainly(error) {
  fail(sentences[error?.code]?.(error.path) ?? `Pelorin stopped: ${error?.message ?? error}`);
}
process.on('uncaughtException', failPlainly);
process.on('unhandledRejection', failPlainly);
