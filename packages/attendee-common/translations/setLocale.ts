import { translationClient } from './TranslationClient';

let inFlight: string | undefined;

/** Switches the app's texts to a locale code, such as "pt_BR". After a failure the old texts stay. */
export async function setLocale(code: string): Promise<void> {
  if (code === inFlight) return;
  if (code === translationClient.locale) {
    inFlight = undefined;
    return;
  }
  inFlight = code;
  const wanted = () => inFlight === code;
  try {
    await translationClient.setLocale(code, wanted);
  } catch {
    // The client has told its observers.
  } finally {
    if (wanted()) inFlight = undefined;
  }
}
