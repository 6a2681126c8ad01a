import { type ComponentProps, type ComponentPropsWithRef, createContext, use, useState } from 'react';
import { Pressable, TextInput, useWindowDimensions, View } from 'react-native';
import { FormFieldContext } from './FormField';
import { IconDrawing, type IconVariants } from './Icon';
import { createScope, styled } from './styled/styled';

type FieldSize = '2xs' | 'xs' | 'sm' | 'md' | 'lg' | 'xl' | '2xl';

interface InputVariants {
  size?: 'sm' | 'md' | 'lg' | 'xl';
  variant?: 'outline' | 'underlined' | 'rounded';
}

const InputScope = createScope();

const Root = styled<typeof View, InputVariants>(View, 'Input', { scope: InputScope });

/** The frame around a text field and its slots. It takes its states from the form control around it. */
export function Input(props: ComponentProps<typeof Root>) {
  const form = use(FormFieldContext);
  const { fontScale } = useWindowDimensions();
  const [isFocused, setIsFocused] = useState(false);
  const isDisabled = props.isDisabled ?? form.isDisabled;
  const isInvalid = props.isInvalid ?? form.isInvalid;
  return (
    <FormFieldContext value={{ ...form, isDisabled, isInvalid }}>
      <FocusContext value={setIsFocused}>
        <Root
          isFocused={isFocused}
          minHeight={LINE_HEIGHT * fontScale}
          {...props}
          isDisabled={isDisabled}
          isInvalid={isInvalid}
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
  const { isDisabled, isInvalid, isRequired, label, description } = use(FormFieldContext);
  const tellFocus = use(FocusContext);
  const forBrowsers = { 'aria-invalid': isInvalid, 'aria-required': isRequired };
  return (
    <TextInput
      accessibilityLabel={label}
      accessibilityHint={description}
      accessibilityState={{ disabled: isDisabled }}
      editable={!isDisabled}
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
