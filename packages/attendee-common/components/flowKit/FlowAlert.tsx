import { Text, useAnnouncement } from 'pellucine';
import { useSemanticColors } from 'pellucine/palette';

/** What came of a press, above the button. Screen readers say it as soon as it appears. */
export function FlowAlert({ text }: { text: string }) {
  const { danger } = useSemanticColors();
  useAnnouncement(text);
  return (
    <Text accessibilityRole="alert" accessibilityLiveRegion="polite" size="sm" color={danger.foreground}>
      {text}
    </Text>
  );
}
