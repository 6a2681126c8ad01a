/*
 * Ties a form field to the texts around it. The label, help and error texts report their plain
 * text upwards through `TextSetters`; `FormControl` keeps them in state and hands them down
 * through `FormFieldContext`, where the field can read its name and description. The same context
 * tells the label whether to show an asterisk and the error whether to show at all.
 */
import { type ComponentProps, createContext, type ReactNode, use, useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { FormFieldContext } from './FormField';
import { IconDrawing, type IconVariants } from './Icon';
import { createScope, styled } from './styled/styled';
import type { TextVariants } from './Text';
import { textOf, useAnnouncement } from './useAnnouncement';

const FormScope = createScope();

const Root = styled<typeof View, { size?: 'sm' | 'md' | 'lg' }>(View, 'FormControl', { scope: FormScope });

type FormControlProps = ComponentProps<typeof Root> & { isRequired?: boolean };

/** A field with its label, help and error: they share its state, and screen readers hear them with the field. */
export function FormControl({ isRequired, ...props }: FormControlProps) {
  const [label, setLabel] = useState<string>();
  const [help, setHelp] = useState<string>();
  const [error, setError] = useState<string>();
  // Read but not taken out of `props`, so that `Root` gets them too; only `isRequired` is kept
  // from it.
  const { isDisabled, isInvalid } = props;
  // An error replaces the help only while the field is invalid: with the help "8 characters" and
  // the error "Too short", an invalid field is described by "Too short", a valid one by "8
  // characters". An invalid field without an error text keeps the help.
  const description = (isInvalid && error) || help;

  return (
    <FormFieldContext value={{ isDisabled, isInvalid, isRequired, label, description }}>
      <TextSetters value={{ setLabel, setHelp, setError }}>
        <Root {...props} />
      </TextSetters>
    </FormFieldContext>
  );
}

type SetText = (text: string | undefined) => void;

/**
 * Empty by default, so a text outside a form control still renders and reports to nobody.
 */
const TextSetters = createContext<{ setLabel?: SetText; setHelp?: SetText; setError?: SetText }>({});

const LabelRow = styled(View, 'FormControlLabel');
/**
 * Has the style name of the label's text, but a part key of its own. As it isn't among the
 * children of `FormControlLabelText`, the reported label stays "Email", not "Email*".
 */
const Asterisk = styled(Text, 'FormControlLabelText', { on: 'Text', part: [FormScope, '_labelAsterisk'] });

/** Marks a required field with an asterisk after the label. */
export function FormControlLabel({ children, ...props }: ComponentProps<typeof LabelRow>) {
  const { isRequired } = use(FormFieldContext);
  return (
    <LabelRow {...props}>
      {children}
      {isRequired && <Asterisk>*</Asterisk>}
    </LabelRow>
  );
}

const LabelText = styled<typeof Text, TextVariants>(Text, 'FormControlLabelText', {
  on: 'Text',
  part: [FormScope, '_labelText'],
});

export function FormControlLabelText(props: ComponentProps<typeof LabelText>) {
  useFieldText(use(TextSetters).setLabel, props.children);
  return <LabelText {...props} />;
}

export const FormControlHelper = styled(View, 'FormControlHelper');

const HelperText = styled<typeof Text, TextVariants>(Text, 'FormControlHelperText', {
  on: 'Text',
  part: [FormScope, '_helperText'],
});

export function FormControlHelperText(props: ComponentProps<typeof HelperText>) {
  useFieldText(use(TextSetters).setHelp, props.children);
  return <HelperText {...props} />;
}

const ErrorRow = styled(View, 'FormControlError', {
  props: { accessibilityRole: 'alert' },
});

/** Shows while the form control is invalid. */
export function FormControlError(props: ComponentProps<typeof ErrorRow>) {
  // Taking the row away also unmounts an error text inside it, which clears the stored error.
  return use(FormFieldContext).isInvalid ? <ErrorRow {...props} /> : null;
}

export const FormControlErrorIcon = styled<typeof IconDrawing, IconVariants>(
  IconDrawing,
  'FormControlErrorIcon',
  {
    on: 'BaseIcon',
    part: [FormScope, '_errorIcon'],
  },
);

const ErrorText = styled<typeof Text, TextVariants>(Text, 'FormControlErrorText', {
  on: 'Text',
  part: [FormScope, '_errorText'],
  // Not the row: Android has no view for an element that only lays out its children.
  props: { accessibilityLiveRegion: 'polite' },
});

export function FormControlErrorText(props: ComponentProps<typeof ErrorText>) {
  // The text that describes the field is also the one announced.
  useAnnouncement(useFieldText(use(TextSetters).setError, props.children));
  return <ErrorText {...props} />;
}

/** Hands the text among the children to the form control, and returns it. */
function useFieldText(setText: SetText | undefined, children: ReactNode) {
  const text = textOf(children);

  // State setters keep their identity, so this runs again only when the text changes, and the
  // render that it causes in the form control doesn't start a loop. The cleanup makes a removed
  // text stop naming or describing the field.
  useEffect(() => {
    setText?.(text);
    return () => setText?.(undefined);
  }, [setText, text]);

  return text;
}
