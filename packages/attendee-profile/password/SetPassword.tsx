/*
 * Gives an account its first password. `PasswordForm` calls `save`, which sends the password with
 * the route's token through `setPassword`. The owner that comes back decides whether the profile
 * context changes and which text the toast shows. The content is keyed by the session, so a new
 * session starts with an empty form, while the route and its parameters live on.
 */
import { type NavigationProp, type ParamListBase, useNavigation, useRoute } from '@react-navigation/native';
import { DevViewTracingProvider, onUserLeft, useSession, useT } from 'attendee-common';
import { useEffect } from 'react';
import { useProfileContext } from '../data/account/ProfileContext';
import { HEAP_EVENTS, HEAP_SCREENS } from '../telemetry/heapEvents';
import { trackEvent, trackScreenView } from '../telemetry/telemetry';
import { DEV_TRACES, DEV_VIEWS } from '../telemetry/traces';
import { useStopTti } from '../telemetry/useStopTti';
import { NewPasswordFields } from './NewPasswordFields';
import { PasswordForm } from './PasswordForm';
import { setPassword } from './passwordActions';

/** The parameters of the path with which the host opens the screen. */
interface SetPasswordParams {
  internalToken?: string;
  /** Any text but the empty one means yes. */
  mustAcceptToS?: string;
}

export function SetPassword() {
  return (
    <DevViewTracingProvider ttiTraceInfo={DEV_TRACES.ttiSetPassword} viewInfo={DEV_VIEWS.setPassword}>
      <SetPasswordContent key={useSession()} />
    </DevViewTracingProvider>
  );
}

function SetPasswordContent() {
  const t = useT();
  const params: SetPasswordParams | undefined = useRoute().params;
  const { setHasPassword } = useProfileContext();
  useDropTokenWithUser();
  useStopTti();
  useEffect(() => trackScreenView({ screen: HEAP_SCREENS.SET_PASSWORD }), []);

  async function save({ newPassword }: typeof EMPTY_FORM) {
    trackEvent({ action: HEAP_EVENTS.SET_PASSWORD_CLICKED });
    // The parameter is inverted here: a path without `mustAcceptToS` sends true, and one with
    // `mustAcceptToS=true` sends false.
    const owner = await setPassword({
      new_password: newPassword,
      accepted_tos_by_popup: !params?.mustAcceptToS,
      internal_token: params?.internalToken,
    });
    // Only "own" may set the flag. After "unknown" it stays as it was, and the toast still says
    // "Password saved".
    if (owner === 'own') setHasPassword(true);
    return owner === 'another'
      ? t('The password was saved for another account. You are still signed in to this one.')
      : undefined;
  }

  return (
    <PasswordForm
      emptyForm={EMPTY_FORM}
      submitText={t('Set password')}
      onSubmit={save}
      onSaved={() => trackEvent({ action: HEAP_EVENTS.SET_PASSWORD_COMPLETED })}
    >
      <NewPasswordFields />
    </PasswordForm>
  );
}

const EMPTY_FORM = { newPassword: '', confirmNewPassword: '' };

/** The next user, who finds this screen open, would set the former one's password and take over their sign-in. */
function useDropTokenWithUser() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  // `setParams` merges, so the token goes and `mustAcceptToS` stays. The key on the content can't
  // do this, because a remount reads the same route parameters again.
  useEffect(() => onUserLeft(() => navigation.setParams({ internalToken: undefined })), [navigation]);
}
