/** Behind an overlay: fades in to the given opacity, or to the one that the caller asks for, and out again. */
export function fadingTo(opacity: number) {
  return { ':initial': { opacity: 0 }, ':animate': { opacity }, ':exit': { opacity: 0 } };
}

/** Above the screen: grows a little while it fades in. */
export const appearing = {
  ':initial': { opacity: 0, transform: [{ scale: 0.95 }] },
  ':animate': { opacity: 1, transform: [{ scale: 1 }] },
  ':exit': { opacity: 0, transform: [{ scale: 0.95 }] },
  ':transition': { duration: 150 },
};

export const coveringParent = { position: 'absolute', left: 0, top: 0, right: 0, bottom: 0 };
