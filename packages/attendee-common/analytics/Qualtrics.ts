import { hostModules } from '../host';
import { AnalyticsClient } from './AnalyticsClient';

const BRAND_ID = 'varavuvuz';
const analytics = new AnalyticsClient();

/** The survey service's intercepts, shown by the host. */
export const Qualtrics = {
  initialize: async () => hostModules.QualtricsBridge.initialize(BRAND_ID),

  /** Shows the survey if the user is to see one. */
  async triggerIntercept() {
    await hostModules.QualtricsBridge.triggerIntercept();
    analytics.sendScreenView('QualtricsView');
  },
};
