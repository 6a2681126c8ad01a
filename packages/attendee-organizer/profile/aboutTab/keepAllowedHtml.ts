import { type Element, isDomElement } from '@native-html/render';
import { mayOpen } from 'attendee-common';

/**
 * For the HTML renderer, which calls it for each element: leaves only harmless tags and attributes. Any other tag
 * becomes a plain span, so that its text stays readable.
 */
export function keepAllowedHtml(element: Element) {
  // At the end of a text that breaks off within a tag, the parser closes the document as if it were an element.
  if (!isDomElement(element)) return;
  const allowed = ATTRIBUTES.get(element.name);
  const attributes = Object.entries(element.attribs).filter(
    ([name, value]) => (name === 'style' || allowed?.includes(name)) && (VALUE_CHECKS[name]?.(value) ?? true),
  );
  element.attribs = Object.fromEntries(attributes);
  // The renderer's own way to leave out elements lets their text through after another text.
  if (CONTENT_IS_NO_TEXT.has(element.name)) element.children = [];
  if (!allowed) element.name = 'span';
}

const list = (text: string) => text.trim().split(/\s+/);

const CONTENT_IS_NO_TEXT = new Set(
  list(`head title script style template noscript iframe object svg math audio video canvas select textarea`),
);

const PLAIN_TAGS = list(`
  html body main section article header footer aside nav address
  h1 h2 h3 h4 h5 h6 p div blockquote pre hr br wbr figure figcaption picture
  ul dl dt dd table thead tbody tfoot tr td th
  span b strong i em u s strike del ins sub sup small big mark
  abbr cite q dfn time code kbd samp var tt
`);

/** The tags that are kept, with their attributes. */
const ATTRIBUTES = new Map<string, readonly string[]>([
  ...PLAIN_TAGS.map(tag => [tag, []] as const),
  ['a', ['href']],
  ['img', ['src', 'alt', 'width', 'height']],
  ['ol', ['start', 'type']],
  ['li', ['value']],
]);

const VALUE_CHECKS: Record<string, ((value: string) => boolean) | undefined> = {
  href: address => mayOpen(address, 'mailto'),
  src: address => mayOpen(address),
  // The renderer counts up to the number, "Infinity" included.
  start: value => /^\d{1,9}$/.test(value),
  width: isDrawable,
  height: isDrawable,
  // Longer than any editor writes, and the renderer compares each declaration with all others.
  style: value => value.length <= 1000,
};

/** With enough digits a size is infinite, which the phone cannot lay out. */
function isDrawable(size: string) {
  return /^\d{1,4}(\D|$)/.test(size);
}
