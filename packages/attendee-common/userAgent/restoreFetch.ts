let installed: typeof fetch | undefined;

/** Makes this the web-request function of the whole script side. */
export function installFetch(replacement: typeof fetch) {
  installed = replacement;
  globalThis.fetch = replacement;
}

/** Puts the installed function back after a library has put its own, or the platform's, in its place. */
export function restoreFetch() {
  if (installed) globalThis.fetch = installed;
}
