import { type Document, type Element, isDomElement, type MixedStyleRecord } from '@native-html/render';
import { theme } from 'pellucine';
import { Platform } from 'react-native';

interface Emphasis {
  isBold?: boolean;
  isItalic?: boolean;
}

/**
 * For the HTML renderer: gives every element that changes the font the class of its own. Android has a font's bold
 * and italic only under their names, and takes the system's font where a weight or a style asks for them.
 */
export function nameFonts(parent: Document | Element, around: Emphasis = {}) {
  for (const element of parent.children) {
    if (!isDomElement(element)) continue;
    const own = emphasisOf(element);
    const { isBold = around.isBold, isItalic = around.isItalic } = own;
    if (own.isBold !== undefined || own.isItalic !== undefined) {
      element.attribs.class = isBold ? (isItalic ? 'boldItalic' : 'bold') : isItalic ? 'italic' : 'regular';
    }
    nameFonts(element, { isBold, isItalic });
  }
}

function emphasisOf({ name, attribs: { style = '' } }: Element): Emphasis {
  const weight = /font-weight:\s*(\w+)/i.exec(style)?.[1];
  const slant = /font-style:\s*(\w+)/i.exec(style)?.[1];
  return {
    isBold: weight ? /^(bold|bolder|[6-9]00)$/i.test(weight) : BOLD_TAGS.has(name) || undefined,
    isItalic: slant ? /^(italic|oblique)$/i.test(slant) : ITALIC_TAGS.has(name) || undefined,
  };
}

const BOLD_TAGS = new Set(['b', 'strong', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6', 'dt', 'th']);
const ITALIC_TAGS = new Set(['i', 'em', 'address', 'cite', 'dfn', 'figcaption', 'var']);

const { fonts } = theme.config.tokens;

const upright = { fontWeight: 'normal', fontStyle: 'normal' } as const;
/** iOS leaves out a family's italic fonts unless the style asks for them too. */
const slanted = { fontWeight: 'normal', fontStyle: Platform.OS === 'ios' ? 'italic' : 'normal' } as const;

export const FONT_CLASSES: MixedStyleRecord = {
  regular: { fontFamily: fonts.regular, ...upright },
  bold: { fontFamily: fonts.bold, ...upright },
  italic: { fontFamily: fonts.italic, ...slanted },
  boldItalic: { fontFamily: fonts.boldItalic, ...slanted },
};

/** What the renderer accepts, beside the system's monospaced one for code. */
export const FONTS = Object.values(fonts);
