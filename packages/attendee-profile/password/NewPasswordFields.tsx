/*
 * Pairs the new password with its confirmation, under the same minimum length.
 */
import { useT } from 'attendee-common';
import { PasswordField } from './PasswordField';

/**
 * The helper texts and PasswordField's message spell out the 8 inside their translation keys, so a
 * new minimum means changing those too.
 */
const MIN_LENGTH = 8;

/** The new password, twice. */
export function NewPasswordFields() {
  // The confirmation names the first field's `fieldName` to be compared with it; the two strings
  // must stay equal.
  const t = useT();
  return (
    <>
      <PasswordField
        fieldName="newPassword"
        placeholderText={t('New password')}
        helperText={t('8 characters minimum')}
        minLength={MIN_LENGTH}
      />
      <PasswordField
        fieldName="confirmNewPassword"
        placeholderText={t('Confirm new password')}
        helperText={t('8 characters minimum')}
        minLength={MIN_LENGTH}
        mustMatchField="newPassword"
      />
    </>
  );
}
