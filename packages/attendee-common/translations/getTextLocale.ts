import { timeLimits } from '../timeLimits/timeLimits';
import { withTimeLimit } from '../timeLimits/withTimeLimit';
import { getDeviceLocale } from './getDeviceLocale';
import { codeOf, ENGLISH } from './matchLocale';
import { translationClient } from './TranslationClient';

/** The locale code of the app's texts. A request that needs it doesn't wait long for a silent translation service. */
export const getTextLocale = (): Promise<string> =>
  withTimeLimit(getDeviceLocale(), timeLimits.lookup).catch(
    () => translationClient.shownLocale || codeOf(ENGLISH),
  );
