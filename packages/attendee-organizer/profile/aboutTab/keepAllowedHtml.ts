import type { Element } from '@native-html/render';
import { mayOpen } from 'attendee-common';

/**
 * For the HTML renderer, which calls it for each element: leaves only harmless tags and attributes. Any other tag
 * becomes a plain span, so that its text stays readable.
 */
export function keepAllowedHtml(element: Element) {
  const allowed = ATTRIBUTES.get(element.name);
  const attributes = Object.entries(element.attribs).filter(
    ([name, value]) =>
      (name === 'style' || allowed?.includes(name)) && (ADDRESS_CHECKS[name]?.(value) ?? true),
  );
  element.attribs = Object.fromEntries(attributes);
  if (!allowed) element.name = 'span';
}

/** Their content isn't text to read. */
export const HIDDEN_TAGS = [
  'head',
  'title',
  'script',
  'style',
  'template',
  'noscript',
  'iframe',
  'object',
  'svg',
  'math',
  'audio',
  'video',
  'canvas',
  'select',
  'textarea',
];

const PLAIN_TAGS = [
  ...['html', 'body', 'div', 'section', 'article', 'header', 'footer', 'main', 'aside', 'address'],
  ...['h1', 'h2', 'h3', 'h4', 'h5', 'h6', 'p', 'blockquote', 'pre', 'hr', 'br', 'figure', 'figcaption'],
  ...['ul', 'dl', 'dt', 'dd', 'table', 'thead', 'tbody', 'tfoot', 'tr', 'td', 'th'],
  ...[
    'span',
    'b',
    'strong',
    'i',
    'em',
    'u',
    's',
    'strike',
    'del',
    'ins',
    'sub',
    'sup',
    'small',
    'big',
    'mark',
  ],
  ...['code', 'kbd', 'samp', 'var', 'tt', 'abbr', 'cite', 'q', 'dfn', 'time', 'wbr'],
];

const ATTRIBUTES = new Map<string, readonly string[]>([
  ...PLAIN_TAGS.map(tag => [tag, []] as const),
  ['a', ['href']],
  ['img', ['src', 'alt', 'width', 'height']],
  ['ol', ['start', 'type']],
  ['li', ['value']],
]);

const ADDRESS_CHECKS: Record<string, ((address: string) => boolean) | undefined> = {
  href: address => mayOpen(address, 'mailto'),
  src: address => mayOpen(address),
};
