// Fails on every component or hook that the React Compiler skips without a 'use no memo' directive.
// The compiler skips in silence, and code here relies on it in place of useMemo and useCallback.
// usage: node scripts/checkCompiler.mjs [FILE_OR_FOLDER ...]   (default: packages)
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import babel from '@babel/core';

const SKIPS = ['CompileError', 'CompileSkip', 'PipelineError'];
const NOT_SHIPPED = /(^|\/)(node_modules|testing)(\/|\.tsx?$)|\.(test|d)\.tsx?$/;

const paths = process.argv.length > 2 ? process.argv.slice(2) : ['packages'];
const files = paths.flatMap(listFiles).filter(file => /\.tsx?$/.test(file) && !NOT_SHIPPED.test(file));
if (files.length === 0) throw new Error(`No source files in ${paths.join(', ')}`);

const skips = new Set(files.flatMap(findSkips));
for (const skip of skips) console.error(skip);
console.log(`React Compiler: ${files.length} files, ${skips.size} problems`);
process.exitCode = skips.size > 0 ? 1 : 0;

function listFiles(path) {
  return statSync(path).isDirectory()
    ? readdirSync(path).flatMap(name => listFiles(join(path, name)))
    : [path];
}

function findSkips(file) {
  const events = [];
  const optedOut = new Set();
  const logger = { logEvent: (_, event) => events.push(event) };
  const findOptOuts = ({ node, parent, parentPath }) => {
    if (node.value.value !== 'use no memo') return;
    if (parent.type === 'Program') optedOut.add('file');
    // An error is located at the function, a skip at its body.
    else optedOut.add(parentPath.parent.start).add(parent.start);
  };
  babel.transformSync(readFileSync(file, 'utf8'), {
    filename: file,
    configFile: false,
    babelrc: false,
    code: false,
    parserOpts: { plugins: file.endsWith('x') ? ['typescript', 'jsx'] : ['typescript'] },
    plugins: [['babel-plugin-react-compiler', { logger }], { visitor: { Directive: findOptOuts } }],
  });
  if (optedOut.has('file')) return [];
  return events
    .filter(({ kind, fnLoc }) => SKIPS.includes(kind) && !optedOut.has(fnLoc?.start.index))
    .map(({ fnLoc, detail, reason, data }) => {
      const line = (detail?.primaryLocation?.() ?? fnLoc)?.start?.line ?? 1;
      return `${file}:${line} ${detail?.reason ?? reason ?? data}`;
    });
}
