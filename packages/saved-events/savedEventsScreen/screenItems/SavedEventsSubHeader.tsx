/*
 * Renders a section heading that assistive technology can recognize as one; the label is
 * translated here, so callers pass the untranslated text.
 */
import { useT } from 'attendee-common';
import { Text } from 'pellucine';
import { Spacing } from '../../styles/Spacing';
import { fontSize, lineHeight } from '../../styles/typography';

export function SavedEventsSubHeader({ label }: { label: string }) {
  const t = useT();
  return (
    <Text
      accessibilityRole="header"
      fontFamily="$medium"
      fontSize={fontSize.lg}
      lineHeight={lineHeight.lg}
      mt={Spacing.lg}
    >
      {t(label)}
    </Text>
  );
}
