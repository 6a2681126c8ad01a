import { execFileSync } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/** The browser for the journeys: from the setting CHROMIUM, from PATH, or Debian's package where we may install it. */
export function findChromium() {
  const found = process.env.CHROMIUM || onPath() || (mayInstall() && install() && onPath());
  if (found) return found;
  console.error('The browser journeys need Chromium: install it, or name its path in the variable CHROMIUM.');
  process.exit(1);
}

const mayInstall = () => process.getuid?.() === 0 && onPath(['apt-get']);

/** Answers whether it went well. */
function install() {
  console.log('installing chromium');
  try {
    execFileSync('apt-get', ['update'], { stdio: 'ignore' });
    execFileSync('apt-get', ['install', '-y', 'chromium'], { stdio: 'ignore' });
    return true;
  } catch {
    return false;
  }
}

function onPath(candidates = names) {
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
