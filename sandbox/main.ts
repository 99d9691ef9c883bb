import { startSandbox } from './index.ts';

const port = Number(process.env.PORT ?? 3000);

try {
  const { stop } = await startSandbox({ port, state: process.env.STATE ?? null });
  const end = () => stop().then(() => process.exit(0));
  process.on('SIGINT', end);
  process.on('SIGTERM', end);
  process.on('disconnect', end);
  console.log('sandbox ready');
} catch (error) {
  const { code, port: taken, message } = error as NodeJS.ErrnoException & { port?: number };
  console.error(
    code === 'EADDRINUSE'
      ? `Port ${taken} is taken by another program: stop that program, or start with another PORT.`
      : `The sandbox could not start: ${message}`,
  );
  process.exit(1);
}
