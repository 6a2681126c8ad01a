import { fetchJson } from '../requests/fetchJson';
import { settings } from '../settings';
import { pause } from '../timeLimits/pause';

export interface ServiceLanguage {
  /** Such as "pt_BR". */
  code: string;
}

/** Delivered texts under their keys. */
type DeliveredTexts = Record<string, { string?: string }>;

/** The translation delivery service. */
export const translationService = {
  languages: () => deliver<ServiceLanguage[]>('/languages'),
  texts: (localeCode: string) => deliver<DeliveredTexts>(`/content/${encodeURIComponent(localeCode)}`),
};

const TRIES = 10;
const PAUSE_MS = 500;

/** While the service prepares its data, it answers at once and without any. */
async function deliver<Data>(path: string): Promise<Data> {
  const { host, token } = settings.translations;
  for (let attempt = 0; attempt < TRIES; attempt++) {
    const answer = await fetchJson<{ data?: Data } | undefined>(host + path, {
      token,
      headers: { 'Accept-version': 'v2' },
    });
    if (answer?.data) return answer.data;
    await pause(PAUSE_MS);
  }
  throw new Error('The translation service has no data yet');
}
