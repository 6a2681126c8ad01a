import md5 from 'md5';
import { Listeners } from '../listeners/Listeners';
import { asList, asRecord, asText, required } from '../outsideData/readers';
import { keptTranslations, type LocaleTexts } from './keptTranslations';
import { type ServiceLanguage, translationService } from './translationService';

type ClientEvent = 'translationsFetched' | 'fetchingTranslations' | 'fetchFailed' | 'localeChanged';

/** Holds the current locale and the delivered texts for the life of the script side. */
class TranslationClient {
  /** Empty until the service has delivered texts. */
  locale = '';
  /** Undefined until the service has named them. */
  languages: ServiceLanguage[] | undefined;
  /** Texts of an earlier run, in sight until the service has answered. */
  private kept: LocaleTexts | undefined;
  /** Was asked for last, and its texts aren't there yet. */
  private awaitedLocale: string | undefined;
  private readonly textsOf = new Map<string, Map<string, string>>();
  private readonly observers = new Listeners<ClientEvent>();

  observe = this.observers.subscribe;

  /** The locale of the texts in sight; empty while they are the app's own English ones. */
  get shownLocale(): string {
    return this.kept?.locale ?? this.locale;
  }

  async showKept() {
    const kept = await keptTranslations.read();
    if (!kept || this.locale) return;
    this.kept = kept;
    this.observers.notify('localeChanged');
  }

  async getLanguages(): Promise<ServiceLanguage[]> {
    this.languages ??= required(asList(await translationService.languages(), readLanguage), 'languages');
    return this.languages;
  }

  async setLocale(code: string): Promise<void> {
    if (code === this.awaitedLocale) return;
    this.awaitedLocale = code;
    const { languages } = this;
    try {
      if (code === this.locale) return;
      const texts = this.textsOf.get(code) ?? (await this.fetchTexts(code));
      // Another locale may have been asked for meanwhile.
      if (this.awaitedLocale !== code) return;
      // Asked for without knowing the languages, English is a makeshift and no reason to leave the user's own.
      if (this.kept && !languages) return;
      this.locale = code;
      this.kept = undefined;
      if (languages) keptTranslations.write(languages, { locale: code, texts });
      this.observers.notify('localeChanged');
    } catch {
      // The observers know of it.
    } finally {
      if (this.awaitedLocale === code) this.awaitedLocale = undefined;
    }
  }

  /** What the service delivered for a source text; empty where it has nothing. */
  translationOf(source: string, context = ''): string {
    const texts = this.kept?.texts ?? this.textsOf.get(this.locale);
    if (!texts) return '';
    const key = context ? `${source}::${context}` : source;
    const known = texts.get(key);
    if (known !== undefined) return known;
    // Hashing is slow on a phone, so the answer is kept.
    const older = (hasHashedKeys(texts) && texts.get(hashedKey(source, context))) || '';
    texts.set(key, older);
    return older;
  }

  private async fetchTexts(code: string): Promise<Map<string, string>> {
    this.observers.notify('fetchingTranslations');
    try {
      const delivered = Object.entries(await translationService.texts(code));
      const texts = new Map(delivered.map(([key, text]) => [key, asText(asRecord(text)?.string) ?? '']));
      this.textsOf.set(code, texts);
      this.observers.notify('translationsFetched');
      return texts;
    } catch (error) {
      this.observers.notify('fetchFailed');
      throw error;
    }
  }
}

function readLanguage(value: unknown): ServiceLanguage | undefined {
  const code = asText(asRecord(value)?.code);
  return code ? { code } : undefined;
}

/** Most languages have none, and are spared the hashing. */
function hasHashedKeys(texts: Map<string, string>): boolean {
  const known = withHashedKeys.get(texts) ?? [...texts.keys()].some(key => /^[0-9a-f]{32}$/.test(key));
  withHashedKeys.set(texts, known);
  return known;
}

const withHashedKeys = new WeakMap<Map<string, string>, boolean>();

/** The key under which the service keeps texts from before its keys became readable. */
function hashedKey(source: string, context: string) {
  return md5(`5:${source}:${context.replaceAll(',', ':')}`);
}

export const translationClient = new TranslationClient();
