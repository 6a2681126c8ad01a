import { useRef } from 'react';
import { Text } from 'react-native';
import type { MeasuredTextProps } from './MeasuredText';

/** A browser doesn't report the lines of a text, but tells where each of its characters stands. */
export function MeasuredText({ onLines, children, ...props }: MeasuredTextProps) {
  const element = useRef<unknown>(null);

  async function measure() {
    // A face that is still loading breaks the lines elsewhere.
    await browser.document.fonts.ready;
    const text = (element.current as TextElement | null)?.firstChild;
    if (text) onLines(linesOf(text));
  }

  return (
    <Text key={children} ref={element as never} {...props} onLayout={measure}>
      {children}
    </Text>
  );
}

function linesOf(text: TextNode) {
  const range = browser.document.createRange();
  const lines: string[] = [];
  let offset = 0;
  let bottom = Number.NEGATIVE_INFINITY;
  for (const character of text.data) {
    range.setStart(text, offset);
    offset += character.length;
    range.setEnd(text, offset);
    const [place] = range.getClientRects();
    if (place && place.top >= bottom) {
      lines.push('');
      bottom = place.top + place.height / 2;
    }
    lines.push((lines.pop() ?? '') + character);
  }
  return lines;
}

/** The little that is needed of the browser, whose types the app's own code does without. */
interface TextNode {
  data: string;
}
interface TextElement {
  firstChild: TextNode | null;
}
interface Place {
  top: number;
  height: number;
}
interface TextRange {
  setStart(text: TextNode, offset: number): void;
  setEnd(text: TextNode, offset: number): void;
  getClientRects(): Iterable<Place>;
}
const browser = globalThis as unknown as {
  document: { fonts: { ready: Promise<unknown> }; createRange(): TextRange };
};
