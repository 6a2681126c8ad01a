import { execFileSync, spawnSync } from 'node:child_process';
import { delimiter, join } from 'node:path';
import { chromium } from '@playwright/test';

/** Starts and paints in about half the time of a full browser. */
const HEADLESS_SHELL = 'chromium-headless-shell';
const FULL_BROWSERS = ['chromium', 'google-chrome', 'google-chrome-stable', 'chromium-browser'];
const MAC_BROWSERS = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
];

/** The browser for the journeys: the variable CHROMIUM, Debian's headless shell, or any Chromium in a usual place. */
export function findChromium() {
  const found =
    process.env.CHROMIUM ||
    onPath(HEADLESS_SHELL) ||
    install(HEADLESS_SHELL) ||
    onPath(...FULL_BROWSERS) ||
    [...MAC_BROWSERS, chromium.executablePath()].find(starts) ||
    install('chromium');
  if (!found) {
    console.error(
      'The browser journeys need Chromium: run `npx playwright install chromium`, or name the path of one in the variable CHROMIUM.',
    );
    process.exit(1);
  }
  // Child processes inherit it, so that no worker repeats an installation that failed.
  process.env.CHROMIUM = found;
  return found;
}

/** Returns the path of the installed program. Only as root, on a system with apt. */
function install(name) {
  if (process.getuid?.() !== 0 || !onPath('apt-get')) return undefined;
  console.log(`installing ${name}`);
  try {
    execFileSync('apt-get', ['update'], { stdio: 'ignore' });
    execFileSync('apt-get', ['install', '-y', name], { stdio: 'ignore' });
  } catch {
    console.log(`could not install ${name}`);
  }
  return onPath(name);
}

function onPath(...names) {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return names.flatMap(name => folders.map(folder => join(folder, name))).find(starts);
}

/** A file alone proves nothing: Ubuntu's `chromium-browser` may only ask for a snap. */
function starts(program) {
  return spawnSync(program, ['--version']).status === 0;
}
