/*
 * Asks for the current password and twice for a new one, then has the change saved for the user
 * that the host names. PasswordForm runs the form and calls changePassword on submit; success is
 * tracked through onSaved. The fields find their values by name, so those names must match the
 * keys of the empty form.
 */
import {
  DevViewTracingProvider,
  RequestError,
  timeLimits,
  UserProfileModule,
  useSession,
  useT,
  withTimeLimit,
} from 'attendee-common';
import { useEffect } from 'react';
import { HEAP_EVENTS, HEAP_SCREENS } from '../telemetry/heapEvents';
import { trackEvent, trackScreenView } from '../telemetry/telemetry';
import { DEV_TRACES, DEV_VIEWS } from '../telemetry/traces';
import { useStopTti } from '../telemetry/useStopTti';
import { NewPasswordFields } from './NewPasswordFields';
import { PasswordField } from './PasswordField';
import { PasswordForm } from './PasswordForm';
import { updatePassword } from './passwordActions';

/**
 * Keyed by session: when that changes, the content mounts anew and typed passwords are dropped.
 */
export function ChangePassword() {
  return (
    <DevViewTracingProvider ttiTraceInfo={DEV_TRACES.ttiChangePassword} viewInfo={DEV_VIEWS.changePassword}>
      <ChangePasswordContent key={useSession()} />
    </DevViewTracingProvider>
  );
}

function ChangePasswordContent() {
  const t = useT();
  useStopTti();
  // Once per mount, thus again after a change of session.
  useEffect(() => trackScreenView({ screen: HEAP_SCREENS.CHANGE_PASSWORD }), []);

  return (
    <PasswordForm
      emptyForm={EMPTY_FORM}
      submitText={t('Update password')}
      onSubmit={changePassword}
      onSaved={() => trackEvent({ action: HEAP_EVENTS.CHANGE_PASSWORD })}
    >
      <PasswordField fieldName="currentPassword" placeholderText={t('Current password')} />
      <NewPasswordFields />
    </PasswordForm>
  );
}

const EMPTY_FORM = { currentPassword: '', newPassword: '', confirmNewPassword: '' };

/**
 * The confirmation is not sent, as the field rules have compared it already. A lookup that fails
 * and one that takes too long both end as an undefined user. A failure of the update itself passes
 * through to the form.
 */
async function changePassword({ currentPassword, newPassword }: typeof EMPTY_FORM) {
  // Well before the form's own limit, after which the password may already be saved.
  const user = await withTimeLimit(UserProfileModule.getUser(), timeLimits.lookup).catch(() => undefined);
  // A status, because nothing has been sent yet that could have gone through.
  if (!user) throw new RequestError(401, 'The host knows no user');
  await updatePassword({ userId: user.id, current_password: currentPassword, new_password: newPassword });
  return undefined;
}
