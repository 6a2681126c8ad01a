/*
 * Lists the organizers found for the chosen interests, each with a follow button, and closes the
 * onboarding on "Continue". Nothing is loaded here: useNavigationAfterInterests puts the
 * suggestions into the provider before it opens this step. The selected interests decide the order
 * and the catalogue supplies the category names, both matched to the suggestions by tag.
 */
import { FlashList, useCloseScreen, useT } from 'attendee-common';
import { Box, Button, ButtonText, Heading, VStack } from 'pellucine';
import { tagOf } from '../data/Interest';
import { useInterests, useLocation, useSuggestedOrganizers } from '../state/OnboardingProvider';
import { Description } from '../stepFrame/Description';
import { StepFooter } from '../stepFrame/StepFooter';
import { StepPage } from '../stepFrame/StepPage';
import { EVENTS, VIEWS } from '../telemetry/events';
import { trackEvent } from '../telemetry/telemetry';
import { useScreenView } from '../telemetry/useScreenView';
import { buildOrganizersList } from './buildOrganizersList';
import { getCategoryNames } from './getCategoryNames';
import { OrganizerRow } from './OrganizerRow';

/** The last step. */
export function SuggestedOrganizers() {
  const t = useT();
  const closeScreen = useCloseScreen();
  const { location } = useLocation();
  const { allInterests, selectedInterests } = useInterests();
  const { suggestedOrganizers } = useSuggestedOrganizers();
  // An organizer whose tag isn't in the catalogue has no entry here, and its row then shows no
  // category.
  const categoryNames = getCategoryNames(suggestedOrganizers, allInterests);
  useScreenView(VIEWS.ONBOARDING_SUGGESTED_ORGANIZERS);

  // Handed to the list as its header, so that it scrolls away with the rows and leaves them the
  // room, while the footer stays in place.
  const header = (
    <VStack space="lg" pb="$4">
      <Description
        title={t("We think you'll love these organizers")}
        description={t(
          "Follow them to get notified when they add new events. You'll see them in your feed, too.",
        )}
      />
      <Heading size="md">
        {location?.name ? t('Popular in {city}', { city: location.name }) : t('Popular organizers near you')}
      </Heading>
    </VStack>
  );

  return (
    <StepPage>
      <Box flex={1}>
        <FlashList
          data={buildOrganizersList(suggestedOrganizers, selectedInterests.map(tagOf))}
          keyExtractor={({ organizer }) => organizer.id}
          renderItem={({ item }) => (
            // The key keeps a pending follow from passing to the organizer that takes over the row.
            <OrganizerRow
              key={item.organizer.id}
              entry={item}
              categoryName={categoryNames.get(item.organizer.id)}
            />
          )}
          ListHeaderComponent={header}
          contentContainerStyle={{ padding: 16 }}
        />
      </Box>
      <StepFooter>
        <Button
          rounded="$full"
          onPress={() => {
            // There is nothing to save at this point, as each follow is sent when its row's button
            // is pressed. The event goes out before the screen closes.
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
