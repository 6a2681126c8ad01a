import type { ServiceLanguage } from './translationService';

/** The tags of the service's languages: "pt_BR" is "pt-BR" on a device. */
export function txLanguagesToLocales(languages: ServiceLanguage[]): string[] {
  return languages.map(({ code }) => code.replace('_', '-'));
}
