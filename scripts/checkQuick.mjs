// The inner loop: lint, types, and the tests that the changes touch. No bundles and no journeys.
// usage: npm run check:quick [-- BASE]   (changes since the branch left BASE, committed or not; default: main)
import { execFileSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { jestWorkers, report, run, runLintAndTypes } from './steps.mjs';

const [base] = git('merge-base', 'HEAD', process.argv[2] ?? 'main');
const changed = [
  ...git('diff', '--name-only', base),
  ...git('ls-files', '--others', '--exclude-standard'),
].filter(file => /^(packages|simulator)\/.*\.(tsx?|json)$/.test(file));
const sources = changed.filter(file => existsSync(file));
const components = sources.filter(
  file => /^packages\/.*(?<!\.test|\.d|\/testing)\.tsx?$/.test(file) && !file.includes('/testing/'),
);
const tests = relatedTests(sources);

const steps = runLintAndTypes();
if (components.length > 0)
  steps.push(run('React Compiler', `node scripts/checkCompiler.mjs ${quote(components)}`));
if (tests.length > 0) {
  const command = `npx jest --maxWorkers=${jestWorkers} --runTestsByPath ${quote(tests)}`;
  steps.push(run(`${tests.length} test files`, command, { counted: true }));
}
report(await Promise.all(steps));

/**
 * The tests that import a changed file, directly or not, in the packages that changed. Through a package's
 * index nearly every test imports every shared file; those of other packages are left to `npm test`.
 */
function relatedTests(files) {
  if (files.length === 0) return [];
  const packages = files.map(file => `${process.cwd()}/${file.match(/^(packages\/[^/]+|simulator)/)[0]}/`);
  return lines('npx', ['jest', '--listTests', '--findRelatedTests', ...files]).filter(test =>
    packages.some(folder => test.startsWith(folder)),
  );
}

function git(...args) {
  return lines('git', args);
}

function lines(program, args) {
  return execFileSync(program, args, { encoding: 'utf8' }).split('\n').filter(Boolean);
}

function quote(paths) {
  return paths.map(path => `'${path.replaceAll("'", "'\\''")}'`).join(' ');
}
