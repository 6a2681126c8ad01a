import { execFileSync } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';

/** Starts and paints in about half the time of a full browser. */
const HEADLESS_SHELL = 'chromium-headless-shell';
const FULL_BROWSERS = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/** The browser for the journeys: the variable CHROMIUM, Debian's headless shell, or any Chromium on the PATH. */
export function findChromium() {
  const found =
    process.env.CHROMIUM ||
    onPath([HEADLESS_SHELL]) ||
    install(HEADLESS_SHELL) ||
    onPath(FULL_BROWSERS) ||
    install('chromium');
  if (!found) {
    console.error(
      'The browser journeys need Chromium: install it, or name its path in the variable CHROMIUM.',
    );
    process.exit(1);
  }
  // Child processes inherit it, so that no worker repeats an installation that failed.
  process.env.CHROMIUM = found;
  return found;
}

/** Returns the path of the installed program. Only as root, on a system with apt. */
function install(name) {
  if (process.getuid?.() !== 0 || !onPath(['apt-get'])) return undefined;
  console.log(`installing ${name}`);
  try {
    execFileSync('apt-get', ['update'], { stdio: 'ignore' });
    execFileSync('apt-get', ['install', '-y', name], { stdio: 'ignore' });
  } catch {
    console.log(`could not install ${name}`);
  }
  return onPath([name]);
}

function onPath(candidates) {
  for (const folder of (process.env.PATH ?? '').split(delimiter)) {
    for (const name of candidates) {
      try {
        accessSync(join(folder, name), constants.X_OK);
        return join(folder, name);
      } catch {
        // not in this folder
      }
    }
  }
  return undefined;
}
