/** What a trace measures. */
export const TraceInfoVariableType = {
  /** The start-up of a feature's root. The host starts these. */
  startup: 'startup',
  /** One request to a server or to the host. */
  network: 'network',
  /** From the start of a screen until it can be used. */
  timeToInteract: 'tti',
  /** From what the user does to its result on another screen. */
  pointToPoint: 'p2p',
  screenToScreen: 's2s',
} as const;

export type TraceInfoVariableType = (typeof TraceInfoVariableType)[keyof typeof TraceInfoVariableType];
