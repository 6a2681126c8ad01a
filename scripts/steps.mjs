import { spawn } from 'node:child_process';
import { availableParallelism } from 'node:os';

export const jestWorkers = Math.max(2, Math.floor(availableParallelism() * 0.75));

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

/** A step that counts its tests must say how many ran; any other failing step counts as one failure. */
export function run(name, command, { counted = false, env = {} } = {}) {
  const started = Date.now();
  return new Promise(resolve => {
    const child = spawn('sh', ['-c', command], { env: { ...process.env, FORCE_COLOR: '0', ...env } });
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
      resolve({ name, ok, passed, failed });
    });
  });
}

function sum(numbers) {
  return numbers.reduce((total, number) => total + number, 0);
}
