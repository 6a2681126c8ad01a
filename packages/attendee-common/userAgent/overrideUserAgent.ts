import { hostModules } from '../host';
import { installFetch } from './restoreFetch';

const PLACEHOLDER = 'QuorviaAttendee/XXX XXX/XXX';

let userAgent = PLACEHOLDER;

/** Sends the host's user agent with every direct web request, and a placeholder until the host has told it. */
export function overrideUserAgent() {
  const platformFetch = globalThis.fetch;
  userAgent = PLACEHOLDER;
  askHost();
  installFetch((resource, options = {}) =>
    platformFetch(resource, {
      ...options,
      headers: { ...callersHeaders(resource, options), 'User-Agent': userAgent },
    }),
  );
}

async function askHost() {
  try {
    userAgent = (await hostModules.HTTPClientBridge.getUserAgent()) || PLACEHOLDER;
  } catch {
    // The placeholder serves as well.
  }
}

/** Header names count the same in any case, so a "user-agent" of the caller's must go, not stand beside ours. */
function callersHeaders(resource: Parameters<typeof fetch>[0], options: RequestInit): Record<string, string> {
  const given = options.headers ?? (resource instanceof Request ? resource.headers : {});
  const pairs = Symbol.iterator in given ? [...given] : Object.entries(given);
  return Object.fromEntries(pairs.filter(([name]) => name.toLowerCase() !== 'user-agent'));
}
