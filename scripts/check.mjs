// Runs every check of the project and closes with "N passed, N failed".
import { buildSimulator } from './playwright/simulatorServer.mjs';
import { atOnce, jestWorkers, report, run, runLintAndTypes } from './steps.mjs';

/** React Native brings no Hermes compiler for Linux on ARM. */
const bundles = process.platform === 'linux' && process.arch !== 'x64' ? [] : ['android', 'ios'];

const [build, ...results] = await Promise.all([
  run('build of the simulator', buildSimulator),
  ...runLintAndTypes(),
  run('React Compiler', 'node scripts/checkCompiler.mjs'),
  run('unit and component tests', `npx jest --maxWorkers=${jestWorkers}`, { counted: true }),
  // Metro would start a worker for nearly each core.
  ...bundles.map(platform => run(`bundle for ${platform}`, `scripts/bundle.sh ${platform} --max-workers 2`)),
]);

// Journeys measure waiting times, so they get the machine for themselves.
if (build.ok) {
  const env = { SIMULATOR_IS_BUILT: '1' };
  results.push(
    await run('browser journeys', `npx playwright test --workers=${atOnce}`, { counted: true, env }),
  );
}

if (bundles.length === 0)
  console.log('not checked: the native bundles, whose compiler needs an x86-64 processor on Linux');
report([build, ...results]);
