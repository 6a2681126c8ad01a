import { type ComponentProps, type ComponentPropsWithRef, createContext, use, useState } from 'react';
import { Pressable, TextInput, useWindowDimensions, View } from 'react-native';
import { type FormField, FormFieldContext } from './FormField';
import { IconDrawing, type IconVariants } from './Icon';
import { createScope, styled } from './styled/styled';

type FieldSize = '2xs' | 'xs' | 'sm' | 'md' | 'lg' | 'xl' | '2xl';

interface InputVariants {
  size?: 'sm' | 'md' | 'lg' | 'xl';
  variant?: 'outline' | 'underlined' | 'rounded';
}

const InputScope = createScope();

const Root = styled<typeof View, InputVariants>(View, 'Input', { scope: InputScope });

type InputProps = ComponentProps<typeof Root> & Pick<FormField, 'isReadOnly' | 'isRequired'>;

/** The frame around a text field and its slots. It takes its states from the form control around it. */
export function Input({ isReadOnly, isRequired, ...props }: InputProps) {
  const form = use(FormFieldContext);
  const { fontScale } = useWindowDimensions();
  const [isFocused, setIsFocused] = useState(false);
  const field = {
    ...form,
    isDisabled: props.isDisabled ?? form.isDisabled,
    isInvalid: props.isInvalid ?? form.isInvalid,
    isReadOnly: isReadOnly ?? form.isReadOnly,
    isRequired: isRequired ?? form.isRequired,
  };
  return (
    <FormFieldContext value={field}>
      <FocusContext value={setIsFocused}>
        <Root
          isFocused={isFocused}
          minHeight={LINE_HEIGHT * fontScale}
          {...props}
          isDisabled={field.isDisabled}
          isInvalid={field.isInvalid}
        />
      </FocusContext>
    </FormFieldContext>
  );
}

/** Of the largest typed text. A native text field cuts what is higher than its frame. */
const LINE_HEIGHT = 30;

const FocusContext = createContext((_isFocused: boolean) => {});

export const InputField = styled<typeof Field, { size?: FieldSize }>(Field, 'InputField', {
  part: [InputScope, '_input'],
});

interface FieldProps extends ComponentPropsWithRef<typeof TextInput> {
  type?: 'text' | 'password';
}

function Field({ type, onFocus, onBlur, style, ...props }: FieldProps) {
  const { isDisabled, isInvalid, isReadOnly, isRequired, label, description } = use(FormFieldContext);
  const tellFocus = use(FocusContext);
  const forBrowsers = { 'aria-invalid': isInvalid, 'aria-required': isRequired };
  return (
    <TextInput
      accessibilityLabel={label}
      accessibilityHint={description}
      accessibilityState={{ disabled: isDisabled }}
      editable={!isDisabled && !isReadOnly}
      secureTextEntry={type === 'password'}
      {...forBrowsers}
      {...props}
      // The frame shows the focus. Without a style, browsers draw a ring of their own whatever its width.
      style={[style, { outlineStyle: 'solid', outlineWidth: 0 }]}
      onFocus={event => {
        tellFocus(true);
        onFocus?.(event);
      }}
      onBlur={event => {
        tellFocus(false);
        onBlur?.(event);
      }}
    />
  );
}

/** Room beside the text; with an `onPress` it is a button. */
export const InputSlot = styled(Slot, 'InputSlot', { pressable: true });

function Slot({ onPress, ...props }: ComponentPropsWithRef<typeof Pressable>) {
  return (
    <Pressable
      accessible={Boolean(onPress)}
      focusable={Boolean(onPress)}
      accessibilityRole={onPress ? 'button' : undefined}
      onPress={onPress}
      {...props}
    />
  );
}

export const InputIcon = styled<typeof IconDrawing, IconVariants>(IconDrawing, 'InputIcon', {
  on: 'BaseIcon',
  part: [InputScope, '_icon'],
});
