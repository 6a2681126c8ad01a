import {
  isOutcomeUnknown,
  ScrollViewWithTopNavBar,
  useOneAtATime,
  whileSameAccount,
  withTimeLimit,
} from 'attendee-common';
import { Button, ButtonText, VStack } from 'pellucine';
import { type ReactNode, useRef } from 'react';
import { type DefaultValues, type FieldValues, FormProvider, useForm } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { usePasswordToast } from './usePasswordToast';

interface Props<Values extends FieldValues> {
  emptyForm: Values;
  submitText: string;
  /** Saves valid values. A text that it returns takes the place of "Password saved", even after the time limit. */
  onSubmit: (values: Values) => Promise<string | undefined>;
  onSaved: () => void;
  children: ReactNode;
}

/** A screen of password fields. It saves one password at a time, and says how that went. */
export function PasswordForm<Values extends FieldValues>({
  emptyForm,
  submitText,
  onSubmit,
  onSaved,
  children,
}: Props<Values>) {
  const form = useForm<Values>({ defaultValues: emptyForm as DefaultValues<Values> });
  const { confirmSaved, reportFailure } = usePasswordToast();

  // Attempts at the same password are one change: when one goes through, the platform refuses the others.
  const change = useRef(NO_CHANGE);

  const [save] = useOneAtATime(async (values: Values) => {
    const { newPassword } = values;
    if (newPassword !== change.current.newPassword) change.current = { ...change.current, newPassword };
    const own = change.current;

    function finish(message?: string) {
      if (own !== change.current) return;
      change.current = NO_CHANGE;
      confirmSaved(message);
      form.reset();
      onSaved();
      Keyboard.dismiss();
    }

    try {
      await whileSameAccount(withTimeLimit(onSubmit(values).then(finish)));
    } catch (error) {
      if (own !== change.current) return;
      if (isOutcomeUnknown(error)) own.mayBeSaved = true;
      reportFailure(error, own.mayBeSaved);
    }
  });

  return (
    <FormProvider {...form}>
      <ScrollViewWithTopNavBar automaticallyAdjustKeyboardInsets>
        <VStack px="$4" space="xl">
          {children}
          <Button onPress={() => form.handleSubmit(save)()}>
            <ButtonText>{submitText}</ButtonText>
          </Button>
        </VStack>
      </ScrollViewWithTopNavBar>
    </FormProvider>
  );
}

const NO_CHANGE = { newPassword: '', mayBeSaved: false };
