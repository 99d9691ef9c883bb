/*
 * Runs the sandbox as a program, with port and state folder from the environment, until a signal
 * or a lost parent ends it.
 */
import '../host/fail.mjs';
import { startSandbox } from './index.ts';

const port = Number(process.env.PORT ?? 3000);

try {
  const { stop } = await startSandbox({ port, state: process.env.STATE ?? null });
  // Exits only after `stop`, which waits until the memory is saved.
  const end = () => stop().then(() => process.exit(0));
  process.on('SIGINT', end);
  process.on('SIGTERM', end);
  process.on('disconnect', end);
  console.log('sandbox ready');
} catch (error) {
  const { code, port: taken } = error as NodeJS.ErrnoException & { port?: number };
  if (code !== 'EADDRINUSE') throw error;
  console.error(`\nPort ${taken} is busy: end the program that uses it, or start with another PORT.\n`);
  process.exit(1);
}
