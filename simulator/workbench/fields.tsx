/*
 * The form elements that the rows of the panel are built from. Choices and switches show the value
 * they are given and report a wish to change it, while a text entry keeps its text in the input
 * until it is submitted.
 */
import type { ReactNode } from 'react';

export function Row({ title, children }: { title: string; children: ReactNode }) {
  return (
    <fieldset>
      <legend>{title}</legend>
      {children}
    </fieldset>
  );
}

/**
 * The keys of the options are the values that are reported, and the texts are only shown.
 */
interface ChoiceProps {
  label: string;
  value: string;
  /** What is shown for each value. */
  options: Record<string, string>;
  onChange(value: string): void;
}

export function Choice({ label, value, options, onChange }: ChoiceProps) {
  return (
    <label>
      {label}
      <select value={value} onChange={event => onChange(event.target.value)}>
        {Object.entries(options).map(([option, text]) => (
          <option key={option} value={option}>
            {text}
          </option>
        ))}
      </select>
    </label>
  );
}

interface SwitchProps {
  label: string;
  checked: boolean;
  onChange(checked: boolean): void;
}

/**
 * The tick follows the checked property, not the click. The browser's change event also bubbles up
 * to the window, where useSnapshot reads the state again.
 */
export function Switch({ label, checked, onChange }: SwitchProps) {
  return (
    <label>
      <input type="checkbox" checked={checked} onChange={event => onChange(event.target.checked)} />
      {label}
    </label>
  );
}

/**
 * A click fires no change event, so its effect reaches the panel with the next timed reading.
 */
export function Action({ label, onPress }: { label: string; onPress(): void }) {
  return (
    <button type="button" onClick={onPress}>
      {label}
    </button>
  );
}

interface EntryProps {
  label: string;
  placeholder: string;
  onEnter(text: string): void;
}

/** A text that takes effect with the Enter key. */
export function Entry({ label, placeholder, onEnter }: EntryProps) {
  return (
    <form
      onSubmit={event => {
        // Otherwise the browser would submit the form and load the page anew.
        event.preventDefault();
        // The input is uncontrolled, so its text is taken from the form by name, without spaces
        // around it.
        onEnter(String(new FormData(event.currentTarget).get('text')).trim());
      }}
    >
      <label>
        {label}
        <input name="text" placeholder={placeholder} />
      </label>
    </form>
  );
}

/** Options that are shown as they are. */
export const named = (options: readonly string[]) =>
  Object.fromEntries(options.map(option => [option, option]));
