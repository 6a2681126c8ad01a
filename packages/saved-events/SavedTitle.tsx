import { useT } from 'attendee-common';
import { Heading } from 'pellucine';
import { fontSize, lineHeight, Spacing } from './styles';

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
