/*
 * Loads the author whose id is in the route and shows a skeleton until the profile arrives, then
 * the profile page. The profile state alone decides which of the two is drawn: undefined means it
 * hasn't arrived. A failed fetch leaves that state alone and hands over to the error screen
 * instead. Both views get the same goBack, so the user can leave before loading ends.
 */
import { color, useGoBackOrClose } from 'attendee-common';
import { SafeAreaView } from 'pellucine';
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import type { GuideProfile } from '../data/model/Guide';
import { useExecuteEffect } from '../data/runtime/useExecuteEffect';
import { fetchGuideProfile } from '../data/useCases/fetchGuideProfile';
import type { GuidesScreenProps } from '../GuidesRoutes';
import { Mode, StatusBarSettings } from '../guide/StatusBarSettings';
import { showErrorInstead } from '../showErrorInstead';
import { Spacing } from '../styles/Spacing';
import { trackScreenView } from '../telemetry/analytics';
import { GuidesLogger } from '../telemetry/GuidesLogger';
import { HEAP_SCREENS } from '../telemetry/heapEvents';
import { AuthorProfilePage } from './AuthorProfilePage';
import { ProfileCardSkeleton } from './ProfileCardSkeleton';

export function ProfileScreen(props: GuidesScreenProps<'Profile'>) {
  const { profileId } = props.route.params;
  const { width } = useWindowDimensions();
  const goBack = useGoBackOrClose();
  const [profile, setProfile] = useState<GuideProfile>();

  // The empty dependency list counts one view per mount, not one per render or per profile id.
  useEffect(() => trackScreenView({ screen: HEAP_SCREENS.AUTHOR_PROFILE }), []);

  useExecuteEffect(
    {
      task: () => fetchGuideProfile(profileId),
      onSuccess: setProfile,
      // The id goes along in the same shape as the route's parameter, so the error screen knows
      // which profile failed.
      onError() {
        GuidesLogger.log('Failed to fetch Guide profile.');
        showErrorInstead(props, { profile: { profileId } });
      },
    },
    [profileId],
  );

  // The skeleton's card has a padding of lg on both sides, so its drawing gets the window width
  // less twice that.
  return (
    <SafeAreaView style={styles.screen}>
      <StatusBarSettings mode={Mode.Light} />
      {profile ? (
        <AuthorProfilePage owner={profile} onBack={goBack} />
      ) : (
        <ProfileCardSkeleton width={width - 2 * Spacing.lg} height={144} onBack={goBack} />
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: color.background.bgBase } });
