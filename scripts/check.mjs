// Runs every check of the project and closes with "N passed, N failed".
import { findChromium } from './chromium.mjs';
import { buildSimulator } from './playwright/simulatorServer.mjs';
import { jestWorkers, report, run, runLintAndTypes } from './steps.mjs';

const chromium = findChromium();

const [build, ...results] = await Promise.all([
  run('build of the simulator', buildSimulator),
  ...runLintAndTypes(),
  run('React Compiler', 'node scripts/checkCompiler.mjs'),
  run('unit and component tests', `npx jest --maxWorkers=${jestWorkers}`, { counted: true }),
  run('bundle for Android', 'scripts/bundle.sh android'),
  run('bundle for iOS', 'scripts/bundle.sh ios'),
]);

// Journeys measure waiting times, so they get the machine for themselves.
if (build.ok) {
  const env = { CHROMIUM: chromium, SIMULATOR_IS_BUILT: '1' };
  results.push(await run('browser journeys', 'npx playwright test', { counted: true, env }));
}

report([build, ...results]);
