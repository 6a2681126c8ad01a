import { Text as NativeText, unstable_TextAncestorContext as TextAncestorContext } from 'react-native';
import { styled } from './styled/styled';

export type TextSize = '2xs' | 'xs' | 'sm' | 'md' | 'lg' | 'xl' | '2xl' | '3xl' | '4xl' | '5xl' | '6xl';

export interface TextVariants {
  size?: TextSize;
  /** Keeps the text on one line and cuts it at the end. */
  isTruncated?: boolean;
  bold?: boolean;
  italic?: boolean;
  underline?: boolean;
  strikeThrough?: boolean;
  highlight?: boolean;
  sub?: boolean;
}

/** Inside another text it inherits that one's style, and only the caller's props change it. */
export const Text = styled<typeof NativeText, TextVariants>(NativeText, 'Text', {
  inherits: TextAncestorContext,
});
