import { onSessionChange, useStableCallback, useT } from 'attendee-common';
import { VStack } from 'pellucine';
import { useEffect, useRef } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { useUserProfileData } from '../data/userProfile/useUserProfileData';
import { EditProfileInput } from './EditProfileInput';
import { useSaveName } from './useSaveName';

/** Saves the name when a field loses the focus and when the user leaves. */
export function ChangeNameForm() {
  const t = useT();
  const { userData } = useUserProfileData();
  const { firstName, lastName } = userData;
  const saveName = useSaveName();
  const form = useForm({
    defaultValues: { firstName, lastName },
    // A newer name of the platform takes the place of what the user has not touched.
    values: { firstName, lastName },
    resetOptions: { keepDirtyValues: true },
    reValidateMode: 'onSubmit',
  });

  const submit = useStableCallback(() => void form.handleSubmit(saveName)());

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

  return (
    <FormProvider {...form}>
      <VStack space="lg">
        <EditProfileInput
          fieldName="firstName"
          label={t('First name')}
          placeholder={t('Enter your first name')}
          onBlur={submit}
        />
        <EditProfileInput
          fieldName="lastName"
          label={t('Last name')}
          placeholder={t('Enter your last name')}
          onBlur={submit}
        />
      </VStack>
    </FormProvider>
  );
}
