/** Ends the program with one sentence that says what to do, never with a stack trace. */
export function fail(sentence) {
  console.error(`\n${sentence}\n`);
  process.exit(1);
}

const sentences = {
  ENOSPC: 'The disk is full: free some space and start again.',
  EACCES: 'This folder can’t be written: give yourself the right to write in it and start again.',
};

/** Everything that nobody caught ends here. */
export function failPlainly(error) {
  fail(sentences[error?.code] ?? `Pelorin stopped: ${error?.message ?? error}`);
}
process.on('uncaughtException', failPlainly);
process.on('unhandledRejection', failPlainly);
