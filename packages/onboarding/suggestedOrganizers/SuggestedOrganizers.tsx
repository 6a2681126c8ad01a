import { useCloseScreen, useT } from 'attendee-common';
import { Button, ButtonText, Heading, ScrollView } from 'pellucine';
import { useInterests, useLocation, useSuggestedOrganizers } from '../state/OnboardingProvider';
import { Description } from '../stepFrame/Description';
import { StepFooter } from '../stepFrame/StepFooter';
import { StepPage } from '../stepFrame/StepPage';
import { EVENTS, VIEWS } from '../telemetry/events';
import { trackEvent } from '../telemetry/telemetry';
import { useScreenView } from '../telemetry/useScreenView';
import { buildOrganizersList } from './buildOrganizersList';
import { getCategoryNames, getTagOrder } from './categories';
import { OrganizerRow } from './OrganizerRow';

/** The last step. */
export function SuggestedOrganizers() {
  const t = useT();
  const closeScreen = useCloseScreen();
  const { location } = useLocation();
  const { allInterests, selectedInterests } = useInterests();
  const { suggestedOrganizers } = useSuggestedOrganizers();
  const categoryNames = getCategoryNames(suggestedOrganizers, allInterests);
  const tagOrder = getTagOrder({ selectedInterests, suggestedOrganizers, allInterests });
  useScreenView(VIEWS.ONBOARDING_SUGGESTED_ORGANIZERS);

  return (
    <StepPage>
      <ScrollView flex={1} contentContainerStyle={{ padding: 16, gap: 16 }}>
        <Description
          title={t("We think you'll love these organizers")}
          description={t(
            "Follow them to get notified when they add new events. You'll see them in your feed, too.",
          )}
        />
        <Heading size="md">
          {location?.name
            ? t('Popular in {city}', { city: location.name })
            : t('Popular organizers near you')}
        </Heading>
        {buildOrganizersList(suggestedOrganizers, tagOrder).map(entry => (
          <OrganizerRow
            key={entry.organizer.id}
            entry={entry}
            categoryName={categoryNames.get(entry.organizer.id)}
          />
        ))}
      </ScrollView>
      <StepFooter>
        <Button
          rounded="$full"
          onPress={() => {
            trackEvent({ action: EVENTS.CONTINUE_PRESS });
            closeScreen();
          }}
        >
          <ButtonText>{t('Continue')}</ButtonText>
        </Button>
      </StepFooter>
    </StepPage>
  );
}
