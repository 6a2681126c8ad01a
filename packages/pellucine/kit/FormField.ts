import { createContext } from 'react';

/** What a form control passes to the field inside it. */
export interface FormField {
  isDisabled?: boolean;
  isInvalid?: boolean;
  isRequired?: boolean;
  /** The label's text, which names the field, and the text below it, which describes it. */
  label?: string;
  description?: string;
}

export const FormFieldContext = createContext<FormField>({});
