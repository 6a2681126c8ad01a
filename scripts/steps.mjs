import { spawn } from 'node:child_process';
import { availableParallelism, freemem, totalmem } from 'node:os';

// Node's `availableMemory` leaves out what the system's caches would give back, in a container and on a Mac.
const memory =
  process.platform === 'darwin' ? totalmem() : Math.min(process.constrainedMemory() || Infinity, freemem());

/** How many processes run side by side. Each takes up to 1 GB, and so does all else together. */
export const atOnce = Math.max(1, Math.min(8, availableParallelism(), Math.floor(memory / 2 ** 30) - 1));
export const jestWorkers = Math.round(atOnce * 0.75);
const stepsBesideTests = Math.max(1, atOnce - jestWorkers);

/** Node's own limit follows the machine's memory, and lets a worker of Jest's grow to 2 GB. */
const NODE_OPTIONS = `--max-old-space-size=768 ${process.env.NODE_OPTIONS ?? ''}`;

export const runLintAndTypes = () => [
  run('format and lint', 'npx biome ci --colors=off .'),
  run('types of the app', 'npx tsc -p packages'),
  run('types of the simulator', 'npx tsc -p simulator'),
  run('types of the journeys', 'npx tsc -p e2e'),
];

/** Closes with "N passed, N failed" and sets the exit code. */
export function report(results) {
  const passed = sum(results.map(result => result.passed));
  const failed = sum(results.map(result => result.failed));
  for (const { name, ok } of results) if (!ok) console.log(`failed: ${name}`);
  console.log(`${passed} passed, ${failed} failed`);
  process.exitCode = failed > 0 ? 1 : 0;
}

let unfinished = 0;
const waiting = [];

/**
 * A step that counts its tests starts at once and must say how many ran. Any other waits for its turn, and counts as one
 * failure if it fails.
 */
export async function run(name, command, { counted = false, env = {} } = {}) {
  if (!counted && ++unfinished > stepsBesideTests) await new Promise(resolve => waiting.push(resolve));
  const started = Date.now();
  return new Promise(resolve => {
    const child = spawn('sh', ['-c', command], {
      env: { ...process.env, NODE_OPTIONS, FORCE_COLOR: '0', ...env },
    });
    let output = '';
    child.stdout.on('data', data => (output += data));
    child.stderr.on('data', data => (output += data));
    child.on('close', code => {
      const counts = counted ? [...output.matchAll(/^(\d+) passed, (\d+) failed$/gm)].at(-1) : undefined;
      const passed = Number(counts?.[1] ?? 0);
      const ok = code === 0 && (!counted || passed > 0);
      const failed = Math.max(Number(counts?.[2] ?? 0), ok ? 0 : 1);
      console.log(`${ok ? 'ok    ' : 'FAILED'} ${name} (${Math.round((Date.now() - started) / 1000)} s)`);
      if (!ok) console.log(output);
      if (!counted) {
        unfinished--;
        waiting.shift()?.();
      }
      resolve({ name, ok, passed, failed });
    });
  });
}

function sum(numbers) {
  return numbers.reduce((total, number) => total + number, 0);
}
