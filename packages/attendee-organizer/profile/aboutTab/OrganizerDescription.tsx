import { RenderHTML, type RenderHTMLProps } from '@native-html/render';
import { useWindowDimensions } from 'react-native';
import { keepAllowedHtml } from './keepAllowedHtml';
import { limitDepthAndBlanks, limitTags } from './limitHtml';
import { FONT_CLASSES, FONTS, nameFonts } from './nameFonts';

/** What the organizer has written. The renderer is large, and is evaluated when this is first rendered. */
export function OrganizerDescription({ html }: { html: string }) {
  const { width } = useWindowDimensions();
  return (
    <RenderHTML
      contentWidth={width - 32}
      source={{ html: limitTags(html) }}
      baseStyle={FONT_CLASSES.regular}
      tagsStyles={TAG_STYLES}
      classesStyles={FONT_CLASSES}
      systemFonts={FONTS}
      domVisitors={DOM_VISITORS}
      allowedStyles={INLINE_STYLES}
      debug={false}
    />
  );
}

// The renderer parses everything again when one of these changes its identity.

const TAG_STYLES = { body: { margin: 0, padding: 0 }, p: { margin: 0, marginBottom: 8 } };

const DOM_VISITORS: RenderHTMLProps['domVisitors'] = {
  onElement: keepAllowedHtml,
  onDocument: document => {
    limitDepthAndBlanks(document);
    nameFonts(document);
  },
};

/** Nothing that could move text out of its place, over the app's own. Weight and style come with the font. */
const INLINE_STYLES: RenderHTMLProps['allowedStyles'] = [
  'color',
  'backgroundColor',
  'textAlign',
  'textDecorationLine',
];
