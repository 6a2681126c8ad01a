/*
 * Builds the account settings screen from independent parts. The picture, the name and the email
 * need the loaded profile and appear together; until then a skeleton, or a failure notice with a
 * retry, takes their place. Location and phone number load their own data, so a failed profile
 * does not hide them. Gaining the view focus fetches the profile again.
 */
import {
  DevViewTracingProvider,
  LoadFailure,
  ScrollViewWithTopNavBar,
  useMixedLinkTo,
  useSession,
  useStableCallback,
  useT,
  useViewFocusEffect,
} from 'attendee-common';
import { Pressable, Text, VStack } from 'pellucine';
import { useEffect } from 'react';
import { useUserProfileData } from '../data/userProfile/useUserProfileData';
import { EXTERNAL_ROUTES } from '../Routes';
import { runAgainOnReturn } from '../runAgainOnReturn';
import { HEAP_SCREENS } from '../telemetry/heapEvents';
import { trackScreenView } from '../telemetry/telemetry';
import { DEV_TRACES, DEV_VIEWS } from '../telemetry/traces';
import { useStopTti } from '../telemetry/useStopTti';
import { AvatarSection } from './avatar/AvatarSection';
import { BasicInput } from './BasicInput';
import { ChangeNameForm } from './ChangeNameForm';
import { LocationPicker } from './LocationPicker';
import { PersonalDetailsSkeleton } from './PersonalDetailsSkeleton';
import { PhoneNumberPicker } from './PhoneNumberPicker';
import { UpdatePasswordButton } from './UpdatePasswordButton';
import { usePasswordCheck } from './usePasswordCheck';

/**
 * The session is the key of the content: a new session mounts it afresh and drops what the forms
 * held for the previous user.
 */
export function AccountSettings() {
  return (
    <DevViewTracingProvider ttiTraceInfo={DEV_TRACES.ttiAccountSettings} viewInfo={DEV_VIEWS.accountSettings}>
      <AccountSettingsContent key={useSession()} />
    </DevViewTracingProvider>
  );
}

/**
 * Loaded details win over an error: if a later fetch fails while `user` is still there, they stay
 * and only the password row goes away.
 */
function AccountSettingsContent() {
  const t = useT();
  const linkTo = useMixedLinkTo();
  const { userData: user, isError, isLoading, refetchAll } = useUserProfileData();

  useStopTti(!isLoading);
  // Does nothing until the profile has brought an email.
  usePasswordCheck(user?.email);
  // Reports once per mount, so a return to the screen sends nothing, while a new session does.
  useEffect(() => trackScreenView({ screen: HEAP_SCREENS.ACCOUNT_SETTINGS }), []);
  useViewFocusEffect(
    useStableCallback(() => {
      refetchAll();
      return runAgainOnReturn;
    }),
  );

  return (
    <ScrollViewWithTopNavBar automaticallyAdjustKeyboardInsets>
      <VStack px="$4" space="lg">
        {user && (
          <>
            <AvatarSection firstName={user.firstName} lastName={user.lastName} avatarUrl={user.avatarUrl} />
            <ChangeNameForm firstName={user.firstName} lastName={user.lastName} />
            <BasicInput label={t('Email')} value={user.email} isDisabled />
          </>
        )}
        {!user && (isError ? <LoadFailure onRetry={refetchAll} /> : <PersonalDetailsSkeleton />)}
        <LocationPicker />
        <PhoneNumberPicker />
        {!isError && <UpdatePasswordButton email={user?.email} />}
        <Pressable
          accessibilityRole="button"
          alignSelf="flex-start"
          hitSlop={13}
          onPress={() => linkTo(EXTERNAL_ROUTES.closeAccount)}
        >
          <Text underline>{t('Close account')}</Text>
        </Pressable>
      </VStack>
    </ScrollViewWithTopNavBar>
  );
}
