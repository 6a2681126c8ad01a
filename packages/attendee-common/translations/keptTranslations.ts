import { locales } from '../device/locales';
import { storage } from '../storage/storage';
import { codeOf, matchLocale } from './matchLocale';
import type { ServiceLanguage } from './translationService';
import { txLanguagesToLocales } from './txLanguagesToLocales';

export interface LocaleTexts {
  locale: string;
  texts: Map<string, string>;
}

/** What the service delivered last, for a start without it. */
export const keptTranslations = {
  /** Nothing where the copy is damaged or in a language that the phone has left since. */
  async read(): Promise<LocaleTexts | undefined> {
    try {
      const copy: Copy | null = JSON.parse((await storage.get(KEY)) ?? 'null');
      if (!copy) return undefined;
      const { languages, locale, texts } = copy;
      const { selectedLocale } = matchLocale(locales.preferred(), txLanguagesToLocales(languages));
      if (locale !== codeOf(selectedLocale)) return undefined;
      if (!Object.values(texts).every(text => typeof text === 'string')) return undefined;
      return { locale, texts: new Map(Object.entries(texts)) };
    } catch {
      return undefined;
    }
  },

  async write(languages: ServiceLanguage[], { locale, texts }: LocaleTexts): Promise<void> {
    const copy: Copy = { languages, locale, texts: Object.fromEntries(texts) };
    try {
      await storage.set(KEY, JSON.stringify(copy));
    } catch {
      // The next start keeps an older copy or none, and this one has its texts.
    }
  },
};

const KEY = 'translations';

interface Copy {
  languages: ServiceLanguage[];
  locale: string;
  texts: Record<string, string>;
}
