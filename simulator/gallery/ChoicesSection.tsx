/*
 * Shows checkboxes, radio buttons and switches in their states and sizes. Small lists of props are
 * crossed to make the specimens, and nameOf turns each combination into both its caption and its
 * React key. The grouped checkboxes and the radio groups are controlled by state held here, while
 * other specimens get a fixed value or start from a default.
 */
import {
  Checkbox,
  CheckboxCustom,
  CheckboxGroup,
  CheckboxIcon,
  CheckboxIndicator,
  CheckboxLabel,
  CheckIcon,
  CircleIcon,
  Radio,
  RadioButtonCustom,
  RadioGroup,
  RadioIcon,
  RadioIndicator,
  RadioLabel,
  Switch,
  SwitchCustom,
} from 'pellucine';
import { useState } from 'react';
import { Specimen, Specimens } from './Specimens';

const sizes = ['sm', 'md', 'lg'] as const;
/**
 * Crossed with the three locks below, these make nine specimens. The empty object stands for the
 * plain state and adds nothing to the name.
 */
const boxes = [{}, { isChecked: true }, { isChecked: true, isIndeterminate: true }];
/**
 * Spread after the box, so the name lists the box's properties first: the last box with the second
 * lock is called "isChecked, isIndeterminate, isDisabled".
 */
const locks = [{}, { isDisabled: true }, { isInvalid: true }];

export function ChoicesSection() {
  // The value matches one of the radio buttons, so the groups start with a choice made.
  const [price, setPrice] = useState('free');
  const [days, setDays] = useState(['Friday']);
  // Four radio groups share these props, so a press in one shows in all. The three groups by size
  // offer only "free": choosing "paid" in the labelled group leaves them with nothing selected,
  // and pressing one of them sets the labelled group back to "free".
  const prices = { value: price, onChange: setPrice, accessibilityLabel: 'Price' };

  return (
    <>
      <Specimens title="Checkbox with a label">
        {locks.flatMap(lock =>
          boxes.map(box => (
            <Specimen key={nameOf({ ...box, ...lock })} name={nameOf({ ...box, ...lock })}>
              <CheckboxCustom value="Music" isLabelRight gap="$2" {...box} {...lock} />
            </Specimen>
          )),
        )}
        <Specimen name="in a group">
          <CheckboxGroup value={days} onChange={setDays} accessibilityLabel="Days">
            <CheckboxCustom value="Friday" isLabelRight gap="$2" />
            <CheckboxCustom value="Saturday" isLabelRight gap="$2" />
          </CheckboxGroup>
        </Specimen>
        <Specimen name="keeps its own state">
          <CheckboxCustom value="Food" gap="$2" />
        </Specimen>
      </Specimens>
      <Specimens title="Radio buttons with a label">
        <Specimen name="in a group">
          <RadioGroup {...prices}>
            <RadioButtonCustom value="free" radioLabel="Free" isLabelRight gap="$2" />
            <RadioButtonCustom value="paid" radioLabel="Paid" isLabelRight gap="$2" />
            <RadioButtonCustom value="gone" radioLabel="Sold out" isLabelRight gap="$2" isDisabled />
          </RadioGroup>
        </Specimen>
      </Specimens>
      <Specimens title="Switch">
        {[{}, { disabled: true }].flatMap(lock =>
          [false, true].map(isOn => (
            <Specimen key={nameOf({ isOn, ...lock })} name={nameOf({ isOn, ...lock })}>
              <SwitchCustom label="Reminders" defaultValue={isOn} {...lock} />
            </Specimen>
          )),
        )}
        {sizes.map(size => (
          <Specimen key={size} name={`kit, ${size}`}>
            <Switch size={size} value accessibilityLabel="Reminders" />
          </Specimen>
        ))}
        <Specimen name="kit, off">
          <Switch accessibilityLabel="Reminders" />
        </Specimen>
      </Specimens>
      <Specimens title="The kit's parts by size">
        {sizes.map(size => (
          <Specimen key={size} name={size}>
            <Checkbox size={size} defaultIsChecked gap="$2">
              <CheckboxIndicator>
                <CheckboxIcon as={CheckIcon} />
              </CheckboxIndicator>
              <CheckboxLabel>Music</CheckboxLabel>
            </Checkbox>
          </Specimen>
        ))}
        {sizes.map(size => (
          <Specimen key={size} name={size}>
            <RadioGroup {...prices}>
              <Radio size={size} value="free" gap="$2">
                <RadioIndicator borderWidth="$1">
                  <RadioIcon as={CircleIcon} />
                </RadioIndicator>
                <RadioLabel>Free</RadioLabel>
              </Radio>
            </RadioGroup>
          </Specimen>
        ))}
      </Specimens>
    </>
  );
}

/**
 * The result serves as a key, so two combinations in one list must not differ only in properties
 * that are false.
 */
function nameOf(properties: Record<string, boolean | undefined>) {
  // False and undefined values drop out: { isOn: false, disabled: true } gives "disabled".
  const names = Object.entries(properties).filter(([, holds]) => holds);
  // An empty list joins to an empty string, which is falsy, so { isOn: false } becomes "at rest".
  return names.map(([name]) => name).join(', ') || 'at rest';
}
