/*
 * Checks the checkbox, switch, radio button and icon through what a screen reader is told, which
 * callbacks run and which colours and drawings reach the components below. Most tests render one
 * control, send it an event or new props, and look again. The spies and replaced properties they
 * leave are undone after each test.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Platform, StyleSheet, Switch } from 'react-native';
import { Path } from 'react-native-svg';
import * as icons from '../icons/icons';
import { RadioIndicator } from '../kit/Radio';
import { RadioGroup } from '../kit/RadioGroup';
import { CheckboxCustom } from './CheckboxCustom';
import { PellucineIcon } from './PellucineIcon';
import { RadioButtonCustom } from './RadioButtonCustom';
import { SwitchCustom } from './SwitchCustom';

// Brings back the real `Path.prototype.render` and `Platform.OS`, which later tests would
// otherwise inherit.
afterEach(() => jest.restoreAllMocks());

describe('a checkbox', () => {
  // The same path as the bar in CheckboxCustom; the two must change together.
  const bar = 'M6 11h12v2H6z';
  // Throws unless exactly one Path is rendered, so it also proves that the bar and the check mark
  // don't appear together.
  const drawing = () => screen.UNSAFE_getByType(Path).props.d;

  test('tells its state and is named by its label', () => {
    const { rerender } = render(<CheckboxCustom value="Music" isChecked={false} />);
    const box = screen.getByRole('checkbox', { name: 'Music' });
    expect(box).not.toBeChecked();

    // The passed `accessibilityState` has to be dropped: let through, it could hide the checked
    // state.
    rerender(<CheckboxCustom value="Music" isChecked accessibilityState={{ selected: true }} />);
    expect(box).toBeChecked();
    expect(drawing()).not.toBe(bar);

    rerender(<CheckboxCustom value="Music" isChecked isIndeterminate accessibilityLabel="Some music" />);
    // Asked for anew because the passed label now goes before `value` as the name.
    expect(screen.getByRole('checkbox', { name: 'Some music' })).toBePartiallyChecked();
    expect(drawing()).toBe(bar);
  });

  test('leaves the new state to its owner', () => {
    const onChange = jest.fn();
    render(<CheckboxCustom value="Music" isChecked onChange={onChange} />);
    fireEvent.press(screen.getByRole('checkbox'));
    // The box reports the opposite of `isChecked`, here false, but stays checked because nobody
    // renders it with the new state.
    expect(onChange.mock.calls).toEqual([[false]]);
    expect(screen.getByRole('checkbox')).toBeChecked();
  });

  test('can have another drawing at first', () => {
    const drawings: string[] = [];
    // Records each drawing in turn, as the first one is replaced too soon to be queried after
    // `render`.
    jest.spyOn(Path.prototype, 'render').mockImplementation(function (this: Path) {
      drawings.push(this.props.d === bar ? 'bar' : 'check mark');
      return null as never;
    });
    render(<CheckboxCustom value="Music" isChecked isIndeterminateState />);
    // The flag starts as true and gives the bar; the effect then sets it to `isIndeterminate`,
    // which is unset and so false, and gives the check mark.
    expect(drawings).toEqual(['bar', 'check mark']);
  });
});

describe('a switch', () => {
  const flip = (isOn: boolean) => fireEvent(screen.getByRole('switch'), 'valueChange', isOn);

  test('moves at once and tells everybody who asked', () => {
    // One list for both callbacks, so that their order is checked too.
    const calls: [string, boolean][] = [];
    const record = (name: string) => (isOn: boolean) => {
      calls.push([name, isOn]);
    };
    render(
      <SwitchCustom
        label="Free events"
        value={false}
        onValueChange={record('onValueChange')}
        onToggle={record('onToggle')}
      />,
    );
    expect(screen.getByRole('switch', { name: 'Free events' })).toHaveAccessibilityValue({ text: 'off' });
    // `value` is still false here, so the new position can only come from the switch's own state.
    flip(true);
    expect(screen.getByRole('switch')).toBeChecked();
    expect(screen.getByRole('switch')).toHaveAccessibilityValue({ text: 'on' });
    expect(calls).toEqual([
      ['onValueChange', true],
      ['onToggle', true],
    ]);
  });

  test('follows its value when that changes, not when it is repeated', () => {
    const { rerender } = render(<SwitchCustom value={false} />);
    flip(true);
    // The same false as before is no change, so the flip stands.
    rerender(<SwitchCustom value={false} />);
    expect(screen.getByRole('switch')).toBeChecked();
    // Passing through true is what makes the next false a change that the switch follows.
    rerender(<SwitchCustom value />);
    rerender(<SwitchCustom value={false} />);
    expect(screen.getByRole('switch')).not.toBeChecked();
  });

  test('starts from its default where the value is no flag', () => {
    // The cast gets a string past the type check; as it is no boolean, the position comes from
    // `defaultValue`.
    render(<SwitchCustom value={'false' as never} defaultValue />);
    expect(screen.getByRole('switch')).toBeChecked();
  });

  // The colours are those the theme's tokens resolve to: on Android, for one, `$lightActionBase`
  // gives the thumb #161719 when on.
  test.each([
    ['ios', false, '#ffffff', '#ffffff'],
    ['ios', true, '#ffffff', '#161719'],
    ['android', false, '#ffffff', '#1916131a'],
    ['android', true, '#161719', '#1916134d'],
  ] as const)('has the colours of %s while it is %s', (platform, isOn, thumb, track) => {
    jest.replaceProperty(Platform, 'OS', platform);
    render(<SwitchCustom value={isOn} />);
    const { thumbColor, trackColor } = screen.UNSAFE_getByType(Switch).props;
    // `trackColor` has the keys "true" and "false", hence the string.
    expect([thumbColor, trackColor[String(isOn)]]).toEqual([thumb, track]);
  });
});

test('a radio button is chosen in its group and shows the press', () => {
  const onChange = jest.fn();
  render(
    <RadioGroup value="date" onChange={onChange}>
      <RadioButtonCustom value="date" radioLabel="Date" />
      <RadioButtonCustom value="price" radioLabel="Price" accessibilityState={{ selected: false }} />
    </RadioGroup>,
  );
  const price = screen.getByRole('radio', { name: 'Price' });
  expect(screen.getByRole('radio', { name: 'Date' })).toBeChecked();
  expect(price).not.toBeChecked();

  // Index 1 is the ring of "Price", the second button in the group.
  const border = () =>
    StyleSheet.flatten(screen.UNSAFE_getAllByType(RadioIndicator)[1]?.props.style).borderColor;
  expect(border()).toBe('#1916134d');
  fireEvent(price, 'touchStart');
  expect(border()).toBe('#313337');
  // A cancelled touch must end the pressed look as well, since no `touchEnd` follows it.
  fireEvent(price, 'touchCancel');
  expect(border()).toBe('#1916134d');

  fireEvent.press(price);
  // Only the group's `onChange` is told, with the value of the pressed button.
  expect(onChange.mock.calls).toEqual([['price']]);
});

describe('an icon', () => {
  test('takes its colour and has no outline unless one is given', () => {
    const { rerender } = render(<PellucineIcon as={icons.custom.EventTicket} color="$black" />);
    expect(screen.toJSON()).toMatchObject({ props: { color: '#000000', stroke: 'transparent' } });
    rerender(<PellucineIcon as={icons.custom.EventTicket} stroke="#ffffff" />);
    expect(screen.toJSON()).toMatchObject({ props: { stroke: '#ffffff' } });
  });

  // An icon drawn in strokes would vanish with the transparent default, so its stroke is expected
  // to be the icon's colour.
  test('of the published set stays visible without an outline colour', () => {
    render(<PellucineIcon as={icons.X} color="#ff0000" />);
    expect(screen.toJSON()).toMatchObject({ props: { stroke: '#ff0000' } });
  });
});
