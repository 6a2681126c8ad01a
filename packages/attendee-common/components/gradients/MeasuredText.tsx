import { Text, type TextProps } from 'react-native';

export interface MeasuredTextProps extends Omit<TextProps, 'children' | 'onTextLayout'> {
  children: string;
  /** Told of the text's lines as they were broken, each time it has been laid out. */
  onLines: (lines: string[]) => void;
}

export function MeasuredText({ onLines, ...props }: MeasuredTextProps) {
  return (
    <Text {...props} onTextLayout={({ nativeEvent }) => onLines(nativeEvent.lines.map(({ text }) => text))} />
  );
}
