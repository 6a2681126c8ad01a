/*
 * Asks for the user's phone number in the onboarding and registers it. The view holds what its
 * children share: the form, the chosen country, whether the country sheet is open, and the ref of
 * the input. A pick in the sheet changes the country, which makes the field read its text again.
 * The submit hands the form's E.164 value to the registration hook, and only after validation has
 * passed.
 */
import { PageTitle, useSession, useT } from 'attendee-common';
import type { CountryCode } from 'libphonenumber-js/max';
import { Text } from 'pellucine';
import { useRef, useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import type { TextInputInstance } from 'react-native';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackEvent } from '../../telemetry/telemetry';
import { TTI_TRACES, VIEW_TRACES } from '../../telemetry/traces';
import { ViewDevTracingProvider } from '../../telemetry/ViewDevTracingProvider';
import { VIEWS } from '../../telemetry/views';
import { useStepShown } from '../stack/useStepShown';
import { CountrySheet } from './countries/CountrySheet';
import { FormPage } from './form/FormPage';
import { PhoneNumberField } from './PhoneNumberField';
import { useRegisterPhoneNumber } from './useRegisterPhoneNumber';

/** The input can't take the focus until the sheet's window has gone. */
const REFOCUS_DELAY_MS = 500;

/**
 * With the session as its key, the inner view is built anew for another session: form, country and
 * input start over, and nothing that one user typed is left for the next.
 */
export function PhoneNumberRegisterContainerView() {
  return (
    <ViewDevTracingProvider
      ttiTraceInfo={TTI_TRACES.REGISTER_PHONE_NUMBER}
      viewInfo={VIEW_TRACES.REGISTER_PHONE_NUMBER}
    >
      <PhoneNumberRegisterView key={useSession()} />
    </ViewDevTracingProvider>
  );
}

function PhoneNumberRegisterView() {
  const t = useT();
  const form = useForm({ defaultValues: { phoneNumber: '' } });
  const [submit, isSubmitting] = useRegisterPhoneNumber();
  // Until another country is picked, a number without a "+" is read as a US number.
  const [country, setCountry] = useState<CountryCode>('US');
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const input = useRef<TextInputInstance>(null);
  useStepShown(VIEWS.PHONE_NUMBER_REGISTER);

  function pickCountry(picked: CountryCode) {
    setCountry(picked);
    setIsSheetOpen(false);
    trackEvent({ action: HEAP_EVENTS.COUNTRY_PREFIX_PICKED });
    // The page can be gone when the timer fires; the ref is then null and nothing happens.
    setTimeout(() => input.current?.focus(), REFOCUS_DELAY_MS);
  }

  // The field and its error message find the form through this provider, so they need only the
  // field's name.
  return (
    <FormProvider {...form}>
      <FormPage
        submitText={t('Continue')}
        submitTestID="continue_button"
        isSubmitting={isSubmitting}
        onSubmit={form.handleSubmit(({ phoneNumber }) => submit(phoneNumber))}
      >
        <PageTitle testID="phone_number_register_title">{t('Can we get your number?')}</PageTitle>
        <Text testID="phone_number_register_subheader">
          {t(
            'Your phone number will be verified and linked to your account. With your permission, we’ll use it to help you find and follow friends on Quorvia.',
          )}
        </Text>
        <PhoneNumberField
          fieldName="phoneNumber"
          phoneNumberInputRef={input}
          defaultCountryCode={country}
          setCountryCodeSelectorOpen={setIsSheetOpen}
        />
      </FormPage>
      <CountrySheet isOpen={isSheetOpen} onClose={() => setIsSheetOpen(false)} onPick={pickCountry} />
    </FormProvider>
  );
}
