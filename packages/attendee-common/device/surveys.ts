import { hostModules } from '../host';

export interface SurveyEvent {
  name: string;
  /** Absent for a guest. */
  userId?: string;
  properties?: Record<string, string>;
}

/** The in-app survey service, Sprig. Every call does nothing on a host without its module. */
export const surveys = {
  configure: (environmentId: string) => hostModules.SprigBridge?.configure(environmentId),
  setUserIdentifier: (userId: string) => hostModules.SprigBridge?.setUserIdentifier(userId),
  logout: () => hostModules.SprigBridge?.logout(),

  /**
   * Tracks the event and presents its survey if one is ready, unless the user has gone elsewhere meanwhile. Returns
   * whether it did.
   */
  async trackAndPresent(
    { name, userId, properties = {} }: SurveyEvent,
    isInSight: () => boolean,
  ): Promise<boolean> {
    const { SprigBridge } = hostModules;
    if (!SprigBridge || (await SprigBridge.track(name, userId ?? null, properties)) !== 'READY') return false;
    if (!isInSight()) return false;
    SprigBridge.presentSurvey();
    return true;
  },
};
