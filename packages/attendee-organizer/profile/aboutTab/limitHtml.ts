import { type Document, type Element, isDomElement, isDomText } from '@native-html/render';

const MAX_TAGS = 5000;
const MAX_DEPTH = 50;

/** Cuts a text before the HTML parser reads it: its time grows with the square of the tags that stay open. */
export function limitTags(html: string): string {
  let end = -1;
  for (let tags = 0; tags <= MAX_TAGS; tags++) {
    end = html.indexOf('<', end + 1);
    if (end < 0) return html;
  }
  return html.slice(0, end);
}

/**
 * For the HTML renderer: it calls itself for each level, and its time grows with the square of the blanks in a row.
 * Preformatted text keeps its indentation.
 */
export function limitDepthAndBlanks(parent: Document | Element, depth = 0) {
  if (depth === MAX_DEPTH) parent.children = [];
  for (const node of parent.children) {
    if (isDomElement(node)) limitDepthAndBlanks(node, depth + 1);
    else if (isDomText(node)) node.data = node.data.replace(/[ \t]{100,}/g, ' ');
  }
}
