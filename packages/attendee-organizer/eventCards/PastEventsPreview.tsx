import { useMixedLinkTo, useT } from 'attendee-common';
import { Button, ButtonIcon, ButtonText, HStack, icons } from 'pellucine';
import { EventRows, type EventRowsProps } from './EventRows';
import { SectionTitle } from './SectionTitle';

interface Props extends EventRowsProps {
  loading: boolean;
  error: Error | null;
  /** The path of the screen with all past events. */
  allEventsPath: string;
}

const MAX_PREVIEWED = 2;

/** The latest past events and the way to the others. Without events there is nothing. */
export function PastEventsPreview({ loading, error, allEventsPath, ...rows }: Props) {
  const t = useT();
  const linkTo = useMixedLinkTo();
  if (loading || error || rows.events.length === 0) return null;
  return (
    <>
      <HStack justifyContent="space-between" alignItems="center">
        <SectionTitle>{t('Explore past events')}</SectionTitle>
        {rows.events.length > MAX_PREVIEWED && (
          <Button size="sm" variant="link" px={0} gap="$1" onPress={() => linkTo(allEventsPath)}>
            <ButtonText>{t('View all')}</ButtonText>
            <ButtonIcon as={icons.ChevronRight} color="$fgLightBase" />
          </Button>
        )}
      </HStack>
      <EventRows {...rows} events={rows.events.slice(0, MAX_PREVIEWED)} />
    </>
  );
}
