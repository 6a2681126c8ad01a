import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { settings } from '../settings';
import { setLocale } from './setLocale';
import { t } from './t';
import { useT } from './useT';

type Answer = { status?: number; data?: Record<string, { string: string }> };

/**
 * An entry may be a promise, which lets a test decide when the request ends.
 */
const contents: Record<string, Answer | Promise<Answer>> = {};
const requests: string[] = [];

beforeEach(async () => {
  requests.length = 0;
  globalThis.fetch = (async (address: string) => {
    requests.push(address);
    const locale = address.slice(`${settings.translations.host}/content/`.length);
    // A locale without an entry fails with 500; an entry counts as a success unless it gives a
    // status.
    const { status = 200, data = {} } = (await contents[locale]) ?? { status: 500 };
    return new Response(JSON.stringify({ data }), { status });
  }) as typeof fetch;
  // An empty object still counts as data for translationService, so it doesn't pause and try
  // again.
  contents.en_US = {};
  await setLocale('en_US');
});

/** A locale that no test has used, since texts are kept for the life of the script side. */
async function deliver(data: Record<string, string>) {
  // The entry added next raises the count: with en_US alone the code is de_101, and the next
  // delivery gets de_102.
  const locale = `de_${100 + Object.keys(contents).length}`;
  contents[locale] = {
    data: Object.fromEntries(Object.entries(data).map(([key, string]) => [key, { string }])),
  };
  await setLocale(locale);
}

describe('a text', () => {
  it('takes its translation by text and context, under readable and older keys', async () => {
    await deliver({
      Open: 'Öffnen',
      'Open::a state': 'Offen',
      '6104c4c2918653bbef4ba57bc06a15ad': 'Karten',
    });
    // "Tickets" has no readable key in this delivery, so its text must be found under the older
    // one. The context separates the two meanings of "Open".
    expect([t('Open'), t('Open', { _context: 'a state' }), t('Tickets')]).toEqual([
      'Öffnen',
      'Offen',
      'Karten',
    ]);
    // Nothing is delivered for "Close", so the source shows, and the comment for translators
    // doesn't.
    expect(t('Close', { _comment: 'a button' })).toBe('Close');
  });

  // The second form has question marks where the argument's name belongs, and must still count by
  // the value given.
  it.each([
    ['{count, plural, one {# Freund} other {# Freunde}}'],
    ['{???, plural, one {# Freund} other {# Freunde}}'],
  ])('counts by the rules of its language, delivered as %s', async translation => {
    const source = '{count, plural, one {# friend} other {# friends}}';
    expect([t(source, { count: 1 }), t(source, { count: 2 })]).toEqual(['1 friend', '2 friends']);
    await deliver({ [source]: translation });
    expect([t(source, { count: 1 }), t(source, { count: 2 })]).toEqual(['1 Freund', '2 Freunde']);
  });

  // The first translation lacks a brace and the second names a value that the caller doesn't give,
  // so both yield to the source. The last source can't be parsed itself and is shown as it stands.
  it.each([
    ['a translation that is no pattern', 'Venue: {venue}', 'Ort: {venue', 'Venue: Hall'],
    ['a translation with an unknown placeholder', 'Venue: {venue}', 'Ort: {ort}', 'Venue: Hall'],
    ['a source that is no pattern', 'Venue: {venue', '', 'Venue: {venue'],
  ])('survives %s', async (_, source, translation, shown) => {
    await deliver({ [source]: translation });
    expect(t(source, { venue: 'Hall' })).toBe(shown);
  });

  it('takes outside text as a value only', () => {
    // The value looks like a pattern and like markup, yet must come out character by character.
    const venue = "{count, plural, other {'#'}} <b>";
    expect(t('Venue: {venue}', { venue })).toBe(`Venue: ${venue}`);
  });
});

describe('a screen', () => {
  const source = 'By {action} you agree';

  function Sentence({ text = source }: { text?: string }) {
    const t = useT();
    return (
      <Text testID="sentence">{t(text, { action: <Text accessibilityRole="link">going on</Text> })}</Text>
    );
  }

  it('shows elements where the translation puts them, and follows the locale', async () => {
    render(<Sentence />);
    expect(screen.getByTestId('sentence')).toHaveTextContent('By going on you agree');
    // The link moves from the middle to the end with the translation; act lets the screen draw
    // again before the check.
    await act(() => deliver({ [source]: 'Du stimmst zu: {action}' }));
    expect(screen.getByTestId('sentence')).toHaveTextContent('Du stimmst zu: going on');
    expect(screen.getByRole('link')).toBeOnTheScreen();
  });

  it('keeps an element that stands alone', () => {
    // With no text around it, the link must still arrive as an element and not as a string.
    render(<Sentence text="{action}" />);
    expect(screen.getByRole('link')).toHaveTextContent('going on');
  });
});

describe('a switch of the locale', () => {
  it('can be tried again after a failure, and the texts stay until then', async () => {
    contents.it = { status: 503 };
    await setLocale('it');
    expect(t('Open')).toBe('Open');
    contents.it = { data: { Open: { string: 'Apri' } } };
    // The same code as in the failed switch must lead to a new request, not count as already set.
    await setLocale('it');
    expect(t('Open')).toBe('Apri');
  });

  it('asks once while it is under way, and gives way to a later one', async () => {
    let answer: (answer: Answer) => void = () => {};
    // Holds the Dutch answer back until French is in place.
    contents.nl = new Promise(resolve => {
      answer = resolve;
    });
    contents.fr = { data: { Open: { string: 'Ouvrir' } } };

    const first = setLocale('nl');
    setLocale('nl');
    await setLocale('fr');
    // The older request ends last, and its texts must not replace the French ones.
    answer({ data: { Open: { string: 'Openen' } } });
    await first;

    expect(requests.filter(address => address.endsWith('/nl'))).toHaveLength(1);
    expect(t('Open')).toBe('Ouvrir');
  });
});
