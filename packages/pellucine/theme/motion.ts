/** Names the entries of a component style that say how an overlay enters and leaves. */
export const motion = {
  name: 'motion',
  entries: {
    ':initial': 'initial',
    ':animate': 'animate',
    ':exit': 'exit',
    ':transition': 'transition',
  },
} as const;
