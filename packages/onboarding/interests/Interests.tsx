/*
 * Shows the interests step: a title, the catalogue as toggles, and the button that submits the
 * selection. The catalogue and the selection come from the onboarding's provider, so they outlive
 * this screen. A press on a tag is tracked and passed on to the provider, whose new selection then
 * redraws the tags and decides whether Continue is enabled.
 */
import { FlowErrorScreen, LoadingSpinner, useOneAtATime, useT } from 'attendee-common';
import { Center, ScrollView } from 'pellucine';
import type { Interest } from '../data/Interest';
import { useInterests } from '../state/OnboardingProvider';
import { Description } from '../stepFrame/Description';
import { StepPage } from '../stepFrame/StepPage';
import { EVENTS, VIEWS } from '../telemetry/events';
import { trackEvent } from '../telemetry/telemetry';
import { useScreenView } from '../telemetry/useScreenView';
import { ContinueButton } from './ContinueButton';
import { InterestTagContainer } from './InterestTagContainer';
import { useSubmitInterests } from './useSubmitInterests';

export function Interests() {
  const t = useT();
  // What is left over in catalogue tells whether loading has failed and how to try again.
  const { allInterests, selectedInterests, selectInterest, unselectInterest, ...catalogue } = useInterests();
  // Lets one submission run at a time; isRunning shows it on the button.
  const [submit, isRunning] = useOneAtATime(useSubmitInterests());
  useScreenView(VIEWS.ONBOARDING_INTERESTS);

  function toggleInterestSelection(interest: Interest) {
    const isSelected = selectedInterests.some(({ id }) => id === interest.id);
    // Tracked with name, whereas the tag shows name_localized.
    trackEvent({
      action: isSelected ? EVENTS.UNSELECT_INTEREST : EVENTS.SELECT_INTEREST,
      params: { interest: interest.name },
    });
    if (isSelected) unselectInterest(interest);
    else selectInterest(interest);
  }

  function renderCatalogue() {
    // Has to come before the check for an empty list, which stands for loading. The other way
    // round, a failed load would show the spinner and no way to retry.
    if (catalogue.isCatalogueMissing) return <FlowErrorScreen error onRetry={catalogue.reloadCatalogue} />;
    if (allInterests.length === 0) {
      return (
        <Center flex={1}>
          <LoadingSpinner size="large" />
        </Center>
      );
    }
    return (
      <InterestTagContainer
        allInterests={allInterests}
        selectedInterests={selectedInterests}
        onInterestPress={toggleInterestSelection}
      />
    );
  }

  return (
    <StepPage>
      <ScrollView flex={1} contentContainerStyle={{ flexGrow: 1, padding: 16, gap: 24 }}>
        <Description
          title={t('What are you interested in?')}
          description={t('We’ll recommend events and organizers based on what you share with us.')}
        />
        {renderCatalogue()}
      </ScrollView>
      <ContinueButton isDisabled={selectedInterests.length === 0} isLoading={isRunning} onPress={submit} />
    </StepPage>
  );
}
