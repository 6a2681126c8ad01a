import { Text, useAnnouncement } from 'pellucine';

interface NothingFoundProps {
  text: string;
  color?: string;
}

/** Takes the place of the results when a search has found none, and reads the text out. */
export function NothingFound({ text, color }: NothingFoundProps) {
  useAnnouncement(text);
  return (
    <Text accessibilityLiveRegion="polite" color={color} py="$2">
      {text}
    </Text>
  );
}
