/**
 * Services and the host may quote in their errors what a request held: the token, the user's e-mail address, or where
 * the user is.
 */
export function withoutSecrets(text: string): string {
  return text
    .replace(BEARER_TOKEN, 'Bearer [redacted]')
    .replace(TOKEN_PARAMETER, '$1[redacted]')
    .replace(EMAIL, '[redacted]')
    .replace(COORDINATE, '$1[redacted]');
}

const BEARER_TOKEN = /\bBearer(?: |%20)+[^\s"',;\\]+/gi;

const TOKEN_PARAMETER = /([?&]token=)[^&#\s"',;\\]+/gi;

/** Without the lookbehind, a long word would be searched again from each of its letters. */
const EMAIL = /(?<![\w.+-])[\w.+-]+(?:@|%40)[\w-]+(?:\.[\w-]+)+/g;

/** In a query or in JSON, each also encoded. */
const COORDINATE = /((?:latitude|longitude)(?:%22%3A|[^\w-]{1,5}))-?\d[\d.]*/gi;
