import { once } from 'node:events';
import { createServer, request } from 'node:http';
import { setTimeout as sleep } from 'node:timers/promises';

/** What browsers call a slow 4G network: milliseconds until an answer begins, and how many of its bytes come in each. */
const latency = 562.5;
const speed = 180;
const part = 16_384;

/**
 * A proxy that is as slow for all that goes through it; answers its address. The browser's own slow network delays neither
 * workers nor the question before a question to another origin.
 */
export async function startSlowLine() {
  let isFreeAt = 0;
  const line = createServer(async (asked, given) => {
    const { method, headers, url } = asked;
    const onward = asked.pipe(request(url, { method, headers }));
    onward.on('error', () => given.destroy());
    given.on('close', () => onward.destroy());
    try {
      const [[answer]] = await Promise.all([once(onward, 'response'), sleep(latency)]);
      given.writeHead(answer.statusCode, answer.headers);
      for await (const piece of answer) {
        // Small answers come between the parts of large ones.
        for (let sent = 0; sent < piece.length; sent += part) {
          isFreeAt = Math.max(isFreeAt, performance.now()) + Math.min(part, piece.length - sent) / speed;
          await sleep(isFreeAt - performance.now());
          given.write(piece.subarray(sent, sent + part));
        }
      }
      given.end();
    } catch {
      // The page wants it no longer.
      given.destroy();
    }
  });
  await once(line.listen(0), 'listening');
  return `http://localhost:${line.address().port}`;
}
