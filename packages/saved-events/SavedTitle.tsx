import { useT } from 'attendee-common';
import { Heading } from 'pellucine';
import { Spacing } from './styles/Spacing';
import { fontSize, lineHeight } from './styles/typography';

export function SavedTitle() {
  const t = useT();
  return (
    <Heading
      fontFamily="$medium"
      fontSize={fontSize.title_sm}
      lineHeight={lineHeight.title_sm}
      px={Spacing.lg}
      py={Spacing.sm}
    >
      {t('Saved')}
    </Heading>
  );
}
