import md5 from 'md5';
import { type ServiceLanguage, translationService } from './translationService';

type ClientEvent = 'translationsFetched' | 'fetchingTranslations' | 'fetchFailed' | 'localeChanged';

/** Holds the current locale and the delivered texts for the life of the script side. */
export class TranslationClient {
  /** Empty until the client has started. */
  token = '';
  /** Empty while the app shows its own English texts. */
  locale = '';
  private languages: ServiceLanguage[] | undefined;
  private readonly textsOf = new Map<string, Map<string, string>>();
  private readonly observers = new Set<(event: ClientEvent) => void>();

  start(token: string) {
    this.token = token;
  }

  observe(observer: (event: ClientEvent) => void): () => void {
    this.observers.add(observer);
    return () => {
      this.observers.delete(observer);
    };
  }

  async getLanguages(): Promise<ServiceLanguage[]> {
    this.languages ??= await translationService.languages();
    return this.languages;
  }

  /** The locale changes once its texts are there, and only if it's still `wanted` then. */
  async setLocale(code: string, wanted: () => boolean) {
    if (!this.textsOf.has(code)) await this.fetchTexts(code);
    if (!wanted()) return;
    this.locale = code;
    this.tell('localeChanged');
  }

  /** What the service delivered for a source text; empty where it has nothing. */
  translationOf(source: string, context = ''): string {
    const texts = this.textsOf.get(this.locale);
    if (!texts) return '';
    const key = context ? `${source}::${context}` : source;
    const known = texts.get(key);
    if (known !== undefined) return known;
    // Hashing is slow on a phone, so the answer is kept.
    const older = texts.get(hashedKey(source, context)) ?? '';
    texts.set(key, older);
    return older;
  }

  private async fetchTexts(code: string) {
    this.tell('fetchingTranslations');
    try {
      const delivered = Object.entries(await translationService.texts(code));
      this.textsOf.set(code, new Map(delivered.map(([key, { string = '' }]) => [key, string])));
    } catch (error) {
      this.tell('fetchFailed');
      throw error;
    }
    this.tell('translationsFetched');
  }

  private tell(event: ClientEvent) {
    for (const observer of [...this.observers]) observer(event);
  }
}

/** The key under which the service keeps texts from before its keys became readable. */
function hashedKey(source: string, context: string) {
  return md5(`5:${source}:${context.replaceAll(',', ':')}`);
}

export const translationClient = new TranslationClient();
