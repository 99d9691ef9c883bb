// npm run bench: prints how fast the app is, beside what the same work costs without it. Figures, not a test.
// npm run bench -- pen: only the rows whose name has this word.
import '../fail.mjs';
import { buildWhenNeeded } from '../build.mjs';
import { installBrowser, installPackages } from '../install.mjs';

installPackages();
const executablePath = installBrowser();
await buildWhenNeeded();
const { startBench } = await import('./bench.mjs');
const { rows } = await import('./rows/index.mjs');

const wanted = (process.argv[2] ?? '').toLowerCase();
const bench = await startBench(executablePath);
console.log();
for (const { name, unit, limit, measure } of rows.filter((row) => row.name.toLowerCase().includes(wanted))) {
  const { value, beside } = await measure(bench);
  const notes = beside ? [`${beside.name} ${text(beside.value)} ${unit}`] : [];
  if (limit) notes.push(...judge(limit, value, beside?.value));
  console.log(`${name.padEnd(58)} ${text(value).padStart(7)} ${unit.padEnd(3)} ${notes.join(', ')}`);
}
process.exit(0);

function text(value) {
  return value.toFixed(value < 10 ? 2 : 0);
}

/** What a row allows itself: an amount, or so many times or so much more than the work beside it. */
function judge({ most, times, more }, value, other) {
  const [found, allowed, words] = most
    ? [value, most, `at most ${most}`]
    : times
      ? [value / other, times, `${text(value / other)} times, at most ${times}`]
      : [value - other, more, `at most ${more} more`];
  // As it is printed: three frames of a screen last 50.01 ms.
  return Number(text(found)) > allowed ? [words, 'TOO MUCH'] : [words];
}
