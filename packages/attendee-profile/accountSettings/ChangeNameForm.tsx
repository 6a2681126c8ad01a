import { onSessionChange, useStableCallback, useT } from 'attendee-common';
import { VStack } from 'pellucine';
import { useEffect, useRef } from 'react';
import { EditProfileInput } from './EditProfileInput';
import { type Name, useNameForm } from './useNameForm';

/** Saves the name when a field loses the focus and when the user leaves. */
export function ChangeNameForm(saved: Name) {
  const t = useT();
  const form = useNameForm(saved);
  const submit = useStableCallback(form.submit);

  // The screen also goes away with its container, of which the stack hears nothing, and with its user.
  const isOfCurrentUser = useRef(true);
  useEffect(() => {
    const stopListening = onSessionChange(() => {
      isOfCurrentUser.current = false;
    });
    return () => {
      stopListening();
      if (isOfCurrentUser.current) submit();
    };
  }, [submit]);

  const field = (part: keyof Name) => ({
    value: form.name[part],
    isMissing: form.missing.includes(part),
    onChangeText: (text: string) => form.type(part, text),
    onBlur: submit,
  });

  return (
    <VStack space="lg">
      <EditProfileInput
        label={t('First name')}
        placeholder={t('Enter your first name')}
        {...field('firstName')}
      />
      <EditProfileInput
        label={t('Last name')}
        placeholder={t('Enter your last name')}
        {...field('lastName')}
      />
    </VStack>
  );
}
