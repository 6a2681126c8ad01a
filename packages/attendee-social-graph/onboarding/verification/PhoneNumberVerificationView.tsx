/*
 * Takes the code sent to the user's number and moves on once it is verified. The form checks the
 * field first and then hands the code to useVerification, which runs verifyCode and ends in goOn
 * or reportFailure. A refused code becomes an error on the field, while other failures show as a
 * toast.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import {
  AccountChangedError,
  PageTitle,
  statusOf,
  useCloseScreen,
  useIsCurrentScreen,
  useOneAtATime,
  useSession,
  useT,
} from 'attendee-common';
import { FormProvider, useForm } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { broadcastPhoneNumberVerified } from '../../permissions/onboardingBroadcasts';
import { Routes } from '../../Routes';
import { TTI_TRACES, VIEW_TRACES } from '../../telemetry/traces';
import { ViewDevTracingProvider } from '../../telemetry/ViewDevTracingProvider';
import { VIEWS } from '../../telemetry/views';
import { FormPage } from '../phoneNumber/form/FormPage';
import { useGenericErrorText } from '../phoneNumber/form/useGenericErrorText';
import { useToastWithIcon } from '../phoneNumber/form/useToastWithIcon';
import { useStepParams } from '../stack/useStepParams';
import { useStepShown } from '../stack/useStepShown';
import { ResendCode } from './ResendCode';
import { VerificationCodeInput } from './VerificationCodeInput';
import { verifyCode } from './verifyCode';

/**
 * The session is the key, so a change of account mounts a fresh view, and a typed code, an error
 * or a countdown does not carry over to the next user.
 */
export function PhoneNumberVerificationContainerView() {
  return (
    <ViewDevTracingProvider
      ttiTraceInfo={TTI_TRACES.VERIFY_PHONE_NUMBER}
      viewInfo={VIEW_TRACES.VERIFY_PHONE_NUMBER}
    >
      <PhoneNumberVerificationView key={useSession()} />
    </ViewDevTracingProvider>
  );
}

function PhoneNumberVerificationView() {
  const t = useT();
  const form = useForm({ defaultValues: { verificationCode: '' } });
  const [submit, isSubmitting] = useVerification(() =>
    form.setError('verificationCode', { message: t('This code is wrong. Check it, or request a new one.') }),
  );
  useStepShown(VIEWS.PHONE_NUMBER_VERIFY);

  return (
    <FormProvider {...form}>
      <FormPage
        submitText={t('Verify')}
        submitTestID="verify_button"
        isSubmitting={isSubmitting}
        onSubmit={form.handleSubmit(({ verificationCode }) => submit(verificationCode))}
        belowField={<ResendCode />}
      >
        <PageTitle testID="phone_number_verification_title">{t('Enter in the code we just sent')}</PageTitle>
        <VerificationCodeInput fieldName="verificationCode" />
      </FormPage>
    </FormProvider>
  );
}

function useVerification(onWrongCode: () => void) {
  // Without the param the user goes on to the contacts permission; an explicit false closes the
  // screen instead.
  const { goToAskPermissionsOnVerifiedPhoneNumber = true } = useStepParams();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const closeScreen = useCloseScreen();
  const showError = useToastWithIcon();
  const genericError = useGenericErrorText();
  const isCurrentScreen = useIsCurrentScreen();

  function goOn() {
    // Comes before the screen check because the number is verified even if the user has left
    // meanwhile. Navigating then would pull them away from wherever they are now.
    broadcastPhoneNumberVerified();
    if (!isCurrentScreen()) return;
    Keyboard.dismiss();
    if (goToAskPermissionsOnVerifiedPhoneNumber)
      navigation.navigate(Routes.contactsPermissions, { phoneNumberVerified: true });
    else closeScreen();
  }

  function reportFailure(error: unknown) {
    // After a change of account the result concerns somebody else, and on another screen the
    // message would have no context.
    if (error instanceof AccountChangedError || !isCurrentScreen()) return;
    if (isWrongCode(error)) onWrongCode();
    else showError(genericError);
  }

  // reportFailure is the second argument of then, so it handles a rejected verifyCode but not an
  // error thrown in goOn. Presses made while a verification runs are dropped, so the same code is
  // not sent twice.
  return useOneAtATime((code: string) => verifyCode(code).then(goOn, reportFailure));
}

/** The service refuses a wrong or an old code as a bad request, with no status of its own. */
function isWrongCode(error: unknown) {
  // An error without a status counts as 0 and so is not a wrong code. For example, 400 gives true,
  // while 429 and 500 give false.
  const status = statusOf(error) ?? 0;
  return status >= 400 && status < 500 && !OTHER_REFUSALS.includes(status);
}

/** Not signed in, too slow, and too many attempts. */
const OTHER_REFUSALS = [401, 408, 429];
