/*
 * Checks the About tab's parts by what they render and which addresses they open. Descriptions go
 * through the real renderer, while Linking and Alert are replaced by spies that the tests share.
 * The clock is faked except in the speed tests, which measure real time.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { pass } from 'attendee-common/testing';
import { theme } from 'pellucine';
import { Alert, Image, Linking, StyleSheet } from 'react-native';
import { backend } from 'simulator/services';
import { isHtmlEffectivelyEmpty } from './isHtmlEffectivelyEmpty';
import { OrganizerDescription } from './OrganizerDescription';
import { OrganizerProfileSocialButtons } from './OrganizerProfileSocialButtons';

const openURL = jest.spyOn(Linking, 'openURL');
const canOpenURL = jest.spyOn(Linking, 'canOpenURL');
const alert = jest.spyOn(Alert, 'alert');

// mockReset also drops an answer set by an earlier test, such as a canOpenURL that says false, so
// each test starts with a phone that opens everything.
beforeEach(() => {
  openURL.mockReset().mockResolvedValue(undefined);
  canOpenURL.mockReset().mockResolvedValue(true);
  alert.mockReset();
  jest.spyOn(console, 'warn').mockImplementation();
});

// Analytics are sent after a while, and would reach the next test.
afterEach(() => jest.advanceTimersByTimeAsync(60_000));

// Blanks don't count as text in any of their spellings, nor does a picture. An escaped ampersand
// does, and so does a "<" that begins no tag.
it.each([
  [undefined, true],
  ['', true],
  ['<p>&nbsp;&NBSP;&#160; \u00a0\u2028\n</p><br><img src="a.png">', true],
  ['<p\n class="x">', true],
  ['<p>&amp;</p>', false],
  ['1 < 2', false],
])('tells whether %j has something to read', (html, isEmpty) => {
  expect(isHtmlEffectivelyEmpty(html)).toBe(isEmpty);
});

describe('the description', () => {
  const write = (html: string) => render(<OrganizerDescription html={html} />);

  it('opens links to web pages and mail, and no others', () => {
    write(
      ['HTTPS://a.test/', 'mailto:b@a.test', 'javascript:alert(1)', ' javascript:alert(1)', 'tel:1', '/page']
        .map((href, index) => `<a href="${href}">Link ${index}</a> `)
        .join(''),
    );
    for (const link of screen.getAllByText(/^Link/)) fireEvent.press(link);
    // Two of the six links get through. The blank before the second script address doesn't help
    // it, and the capital scheme of the first link arrives in lower case.
    expect(openURL.mock.calls).toEqual([['https://a.test/'], ['mailto:b@a.test']]);
  });

  it('keeps the text of tags that it does not know, and shows no code', () => {
    write(`<center>Doors</center> <font onclick="alert(1)">open</font> <o:p>at</o:p> <custom-time>eight</custom-time>
      <script>alert(1)</script><style>p { color: red }</style><svg><text>drawn</text></svg>
      <img src="javascript:alert(1)"><img src="file:///secret.png">`);
    for (const word of ['Doors', 'open', 'at', 'eight']) screen.getByText(word);
    // Searches the whole tree with its props, so a script or file path left in an attribute would
    // be found as well as visible text.
    expect(JSON.stringify(screen.toJSON())).not.toMatch(/alert|color: red|drawn|secret/);
  });

  it('shows a text that breaks off within a tag', () => {
    write('<p>Doors <a href="https://a.test');
    screen.getByText(/Doors/);
  });

  it.each([
    ['Doors', 'regular'],
    ['<b>Doors</b>', 'bold'],
    ['<strong>Our <em>Doors</em></strong>', 'boldItalic'],
    ['<i>Our <b>Doors</b></i>', 'boldItalic'],
    ['<span style="FONT-WEIGHT: 700">Our <u>Doors</u></span>', 'bold'],
    ['<h2 style="font-style:italic">Our <span style="font-weight: 400">Doors</span></h2>', 'italic'],
  ] as const)("writes %s in the app's font", (html, font) => {
    // Only the innermost text is looked up, so its font has to combine what the tags around it
    // say: strong outside and em inside give boldItalic, while a weight of 400 inside the heading
    // undoes its bold and leaves italic.
    write(html);
    expect(screen.getByText('Doors')).toHaveStyle({
      fontFamily: theme.config.tokens.fonts[font],
      // With a weight, Android would look for another font, and find the system's.
      fontWeight: 'normal',
      // Without it, iOS would take an upright font.
      fontStyle: /italic/i.test(font) ? 'italic' : 'normal',
    });
  });

  const many = (text: string, times = 200_000) => text.repeat(times);

  it.each([
    ['a list that starts at infinity', '<ol start="Infinity"><li>Doors</li></ol>'],
    ['nested lists', `Doors${many('<ul><li>', 800)}x`],
    ['tags that stay open', `Doors${many('<i>')}`],
    ['many elements', `Doors${many('<b>x</b> ')}`],
    ['blanks', `<p>${many(' ')}Doors${many('&#9;')}</p>`],
    ['"<"', `Doors ${many('<')}`],
    ['styles', `<p style="${many('color:red;')}">Doors</p>`],
  ])('is not held up by %s', (_name, html) => {
    // The faked clock stands still during a render, so the real one is needed to measure it. The
    // fake returns at the end because afterEach advances it.
    jest.useRealTimers();
    const start = Date.now();
    // The emptiness check counts towards the time too, as the tab runs it on the same text before
    // rendering.
    expect(isHtmlEffectivelyEmpty(html)).toBe(false);
    write(html);
    screen.getByText(/Doors/);
    expect(Date.now() - start).toBeLessThan(10_000);
    jest.useFakeTimers();
  });

  it('draws no picture of an infinite size', async () => {
    // A number of 400 nines exceeds the largest double, about 1.8e308, and would be parsed as
    // Infinity.
    write(`<img src="https://a.test/a.png" width="1" height="${many('9', 400)}">`);
    await pass();
    const sizes = screen.UNSAFE_getAllByType(Image).map(image => StyleSheet.flatten(image.props.style));
    // Without a picture, the loop below would pass without checking anything.
    expect(sizes).not.toEqual([]);
    for (const { height } of sizes) expect(height).not.toBe(Number.POSITIVE_INFINITY);
  });

  it('keeps text in its place', () => {
    write('<p style="position: absolute; top: 0; margin-top: -500px; text-align: center">Pay here</p>');
    const styles = JSON.stringify(screen.toJSON());
    // The alignment shows that the style attribute was read, so the missing position isn't due to
    // all styles being dropped.
    expect(styles).toContain('"textAlign":"center"');
    expect(styles).not.toMatch(/absolute|-500/);
  });
});

describe('the links', () => {
  const press = async (name: string, links: Parameters<typeof OrganizerProfileSocialButtons>[0]) => {
    render(<OrganizerProfileSocialButtons {...links} />);
    fireEvent.press(screen.getByRole('button', { name }));
    // openURL is called only after canOpenURL has been awaited, so the press alone isn't enough to
    // see the result.
    await pass();
  };

  it.each([
    ['Website', { website: 'HTTP://a.test' }, 'HTTP://a.test'],
    ['Facebook', { facebook: 'harbour' }, 'https://www.facebook.com/harbour'],
    ['Facebook', { facebook: 'http://fb.test/harbour' }, 'http://fb.test/harbour'],
    ['X', { twitter: '@harbour' }, 'https://twitter.com/harbour'],
    ['X', { twitter: '@@harbour' }, 'https://twitter.com/@harbour'],
    ['X', { twitter: 'HTTPS://x.test' }, 'https://twitter.com/HTTPS://x.test'],
  ])('%s %j opens %s', async (name, links, url) => {
    await press(name, links);
    expect(openURL.mock.calls).toEqual([[url]]);
  });

  // The cases fail at different steps: the script address gets a yes from canOpenURL and is
  // refused after it, while the web address already stops there.
  it.each([
    ['another kind of address', 'javascript:alert(1)', true],
    ['what the phone cannot open', 'https://a.test', false],
  ])('says that it fails to open %s', async (_name, website, canOpen) => {
    canOpenURL.mockResolvedValue(canOpen);
    await press('Website', { website });
    expect(openURL).not.toHaveBeenCalled();
    expect(alert.mock.calls).toEqual([['Failed to open URL']]);
    // Lets the delayed analytics reach the backend, so that the order of click and failure can be
    // compared.
    await jest.advanceTimersByTimeAsync(60_000);
    expect(backend.analytics.events.map(({ event }) => event)).toEqual(['SocialLink', 'SocialLinkFailure']);
  });
});
