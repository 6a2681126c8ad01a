/*
 * Renders the kit's components and checks what reaches the native elements: resolved styles,
 * accessibility props and reported changes. Most expectations are literal theme values, so a
 * change of the theme can fail them without a change in a component. Groups and the switch get a
 * fixed `value` and a mock callback, so a press reports a change but does not alter what is shown.
 * Timers are driven by hand and need Jest's fake ones.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import {
  AccessibilityInfo,
  AppState,
  Platform,
  StyleSheet,
  unstable_TextAncestorContext as TextAncestorContext,
} from 'react-native';
import { PressShield } from '../pressShield/PressShield';
import type { PressShieldHandle } from '../pressShield/PressShieldProps';
import { tap } from '../testing';
import { AvatarImage, initialsOf } from './Avatar';
import { Badge, BadgeIcon, BadgeText } from './Badge';
import { Button, ButtonGroup, ButtonIcon, ButtonText } from './Button';
import { Checkbox, CheckboxIcon, CheckboxLabel } from './Checkbox';
import { CheckboxGroup } from './CheckboxGroup';
import {
  FormControl,
  FormControlError,
  FormControlErrorText,
  FormControlLabel,
  FormControlLabelText,
} from './FormControl';
import { Icon } from './Icon';
import { Image } from './Image';
import { Input, InputField } from './Input';
import { CheckIcon } from './kitIcons';
import { Radio, RadioLabel } from './Radio';
import { RadioGroup } from './RadioGroup';
import { Switch } from './Switch';
import { Text } from './Text';
import { announce } from './useAnnouncement';

// This also undoes `jest.replaceProperty`, so a platform or app state set in one test does not
// reach the next.
afterEach(() => jest.restoreAllMocks());

/**
 * A host element may carry nested arrays of styles; flattening merges them, with later entries
 * winning, into the one object that the tests compare.
 */
const styleOf = (id: string) => StyleSheet.flatten(screen.getByTestId(id).props.style);

test('draws an icon in the size and colour of the component around it', () => {
  render(
    <>
      <Icon testID="alone" as={CheckIcon} />
      <Icon testID="number" as={CheckIcon} size={32} color="$red500" />
      <Button size="lg">
        <ButtonIcon testID="in button" as={CheckIcon} />
      </Button>
      <Badge action="error">
        <BadgeIcon testID="in badge" as={CheckIcon} />
        <BadgeText testID="badge text">New</BadgeText>
      </Badge>
    </>,
  );
  // The drawing gets its size and colour as props, not as style, so `styleOf` would not show them.
  const drawn = (id: string) => {
    const { width, height, color } = screen.getByTestId(id).props;
    return [width, height, color];
  };
  // An icon on its own falls back to 22 points and grey, a numeric size sets both sides, and a `$`
  // colour arrives resolved. Inside a button or badge the parent decides; the badge gives its icon
  // another colour than its text.
  expect(drawn('alone')).toEqual([22, 22, '#404040']);
  expect(drawn('number')).toEqual([32, 32, '#ef292b']);
  expect(drawn('in button')).toEqual([22, 22, '#ffffff']);
  expect(drawn('in badge')).toEqual([16, 16, '#cc0d11']);
  expect(styleOf('badge text')).toMatchObject({ fontSize: 12, color: '#161719' });
});

test.each([
  ['ios', true],
  ['android', false],
] as const)('on %s a named picture has `accessible` %s', (platform, accessible) => {
  jest.replaceProperty(Platform, 'OS', platform);
  render(<Image testID="picture" source={{ uri: '/maya.png' }} alt="Maya" />);
  expect(screen.getByTestId('picture').props).toMatchObject({ accessible, accessibilityLabel: 'Maya' });
});

test('a text inside another one changes only what it asks for', () => {
  render(
    <TextAncestorContext value={true}>
      <Text testID="name" bold>
        Ada
      </Text>
    </TextAncestorContext>,
  );
  // `toEqual` is deliberate here: a font size or colour from the theme's base style would fail it,
  // where `toMatchObject` would let it pass.
  expect(styleOf('name')).toEqual({ fontFamily: 'FoundersGroteskR-Bold' });
});

test('gives the buttons of a group its size, and a hit slop to the small ones', () => {
  render(
    <ButtonGroup size="sm">
      <Button testID="small">
        <ButtonText testID="text">Yes</ButtonText>
      </Button>
      <Button testID="own" size="lg" />
    </ButtonGroup>,
  );
  expect(styleOf('small').paddingVertical).toBe(8);
  expect(styleOf('text').fontSize).toBe(14);
  expect(styleOf('own').paddingVertical).toBe(16);
  // The numbers follow from the padding: 8 + 8 and 16 for the content make 32 points, and (44 -
  // 32) / 2 leaves 6 on each side. The large button comes to 16 + 16 + 16 = 48, which is above 44,
  // so it gets no slop.
  expect(screen.getByTestId('small').props.hitSlop).toMatchObject({ top: 6, bottom: 6 });
  expect(screen.getByTestId('own').props.hitSlop).toBeUndefined();
});

test('names a field by its label and tells its error while it is invalid', () => {
  // Building the same tree for both states lets `rerender` update the mounted form instead of
  // mounting a new one, so the focus given in between lasts.
  const form = (isInvalid: boolean) => (
    <FormControl isInvalid={isInvalid}>
      <FormControlLabel>
        <FormControlLabelText>Email</FormControlLabelText>
      </FormControlLabel>
      <Input testID="frame">
        <InputField />
      </Input>
      <FormControlError>
        <FormControlErrorText>That is no address.</FormControlErrorText>
      </FormControlError>
    </FormControl>
  );
  render(form(false));
  expect(screen.queryByText('That is no address.')).toBeNull();
  fireEvent(screen.getByLabelText('Email'), 'focus');
  expect(styleOf('frame').borderColor).toBe('#161719');

  screen.rerender(form(true));
  expect(screen.getByLabelText('Email').props.accessibilityHint).toBe('That is no address.');
  expect(screen.getByText('That is no address.').props.accessibilityLiveRegion).toBe('polite');
  // No blur has been fired, so the field still has the focus, and the error's colour must win over
  // the focus colour seen before.
  expect(styleOf('frame').borderColor).toBe('#cc0d11');
});

test.each([
  ['inactive', 1],
  ['background', 0],
] as const)('while the app is %s, %d text is read out', (state, times) => {
  jest.replaceProperty(AppState, 'currentState', state);
  // If the method is a mock already, `spyOn` returns that same mock with its earlier calls, which
  // would spoil the count.
  const readOut = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  announce('You’re offline');
  expect(readOut).toHaveBeenCalledTimes(times);
});

test('an underlined field stays without a frame while it has the focus', () => {
  render(
    <Input testID="frame" variant="underlined">
      <InputField accessibilityLabel="City" />
    </Input>,
  );
  fireEvent(screen.getByLabelText('City'), 'focus');
  // The zero width on all sides and the bottom width of 1 must hold together; focus may change
  // only the colour of the line.
  expect(styleOf('frame')).toMatchObject({ borderWidth: 0, borderBottomWidth: 1, borderColor: '#161719' });
});

test('disables the field of a disabled form control', () => {
  render(
    <FormControl isDisabled>
      <Input>
        <InputField accessibilityLabel="Name" />
      </Input>
    </FormControl>,
  );
  expect(screen.getByLabelText('Name')).toBeDisabled();
});

test('keeps the checked values of a group', () => {
  const onChange = jest.fn();
  render(
    <CheckboxGroup value={['fri']} onChange={onChange}>
      {['fri', 'sat'].map(day => (
        <Checkbox key={day} value={day}>
          <CheckboxIcon as={CheckIcon} testID={`mark ${day}`} />
          <CheckboxLabel>{day}</CheckboxLabel>
        </Checkbox>
      ))}
    </CheckboxGroup>,
  );
  expect(screen.getByRole('checkbox', { name: 'fri', checked: true })).toBeTruthy();
  // The mark is left out entirely while its box is unchecked, not just hidden.
  expect(screen.queryByTestId('mark sat')).toBeNull();
  fireEvent.press(screen.getByRole('checkbox', { name: 'sat' }));
  fireEvent.press(screen.getByRole('checkbox', { name: 'fri' }));
  // Each entry is one call's list of arguments. The group's value stays ['fri'] throughout, so the
  // second press takes 'fri' out of that and reports [], not ['sat'].
  expect(onChange.mock.calls).toEqual([[['fri', 'sat']], [[]]]);
});

test('a checkbox on its own keeps its state, and can stand between the two', () => {
  const onChange = jest.fn();
  render(<Checkbox accessibilityLabel="All" onChange={onChange} />);
  fireEvent.press(screen.getByRole('checkbox', { checked: false }));
  expect(screen.getByRole('checkbox', { checked: true })).toBeTruthy();
  // The same checkbox stays mounted and is checked by now, so 'mixed' has to win over its own
  // state.
  screen.rerender(<Checkbox accessibilityLabel="All" isIndeterminate />);
  expect(screen.getByRole('checkbox', { checked: 'mixed' })).toBeTruthy();
});

test('chooses one radio button of a group', () => {
  const onChange = jest.fn();
  render(
    <RadioGroup value="free" onChange={onChange}>
      {['free', 'paid'].map(price => (
        <Radio key={price} value={price}>
          <RadioLabel>{price}</RadioLabel>
        </Radio>
      ))}
    </RadioGroup>,
  );
  expect(screen.getByRole('radio', { name: 'free', checked: true })).toBeTruthy();
  fireEvent.press(screen.getByRole('radio', { name: 'paid' }));
  // A radio group reports the chosen value itself, not a list as the checkbox group does.
  expect(onChange.mock.calls).toEqual([['paid']]);
});

test('a switch takes its colours from the theme by position, and reports each change', () => {
  const onToggle = jest.fn();
  render(<Switch value accessibilityLabel="Push" onToggle={onToggle} />);
  const control = screen.getByRole('switch', { name: 'Push' });
  // These are the names under which the iOS switch receives its track colour for "on" and its
  // thumb colour.
  expect(control.props).toMatchObject({ onTintColor: '#161719', thumbTintColor: '#ffffff' });
  fireEvent(control, 'valueChange', false);
  expect(onToggle).toHaveBeenCalledWith(false);
});

test('a screen reader reaches each switch, also one that iOS reuses', () => {
  render(<Switch />);
  expect(screen.getByRole('switch')).toHaveProp('accessible', true);
});

test('a switch reports no change that an ignored touch has made, and each one without a touch', () => {
  const onToggle = jest.fn();
  const shield = createRef<PressShieldHandle>();
  render(
    <PressShield ref={shield}>
      <Switch onToggle={onToggle} />
    </PressShield>,
  );
  const control = screen.getByRole('switch');
  // The phone flips it, whatever JavaScript makes of the touch.
  const flip = () => fireEvent(control, 'change', { nativeEvent: { value: true } });
  tap(control);
  flip();
  expect(onToggle).toHaveBeenCalledTimes(1);

  // From here the shield ignores touches for a while. A flip during such a touch and one right
  // after it must both go unreported, so the count stays at 1.
  shield.current?.contentChanged('opened');
  tap(control, { whileDown: flip });
  flip();
  expect(onToggle).toHaveBeenCalledTimes(1);
  // Once 300 ms have passed, a flip with no touch before it counts again.
  jest.advanceTimersByTime(300);
  flip();
  expect(onToggle).toHaveBeenCalledTimes(2);
});

test('gives a switch a border only while it is invalid', () => {
  render(<Switch testID="switch" />);
  expect(styleOf('switch')).toMatchObject({ borderWidth: 0 });
  screen.rerender(<Switch testID="switch" isInvalid />);
  // Only the form of the colour is checked, so the theme may choose another one as long as it
  // resolves to a hex value.
  expect(styleOf('switch')).toMatchObject({ borderWidth: 2, borderColor: expect.stringMatching(/^#/) });
});

test("keeps no other person's face until the new one has loaded", () => {
  const face = (name: string) => <AvatarImage source={{ uri: `https://img.test/${name}` }} alt="face" />;
  render(face('ada'));
  const shown = screen.getByLabelText('face');
  screen.rerender(face('ada'));
  // Each call of `face` builds a new source object, so the picture has to be kept by its address
  // and not by object identity. Another address must replace the native element, since a reused
  // one could go on showing the old face.
  expect(shown).toBeOnTheScreen();
  screen.rerender(face('jean'));
  expect(shown).not.toBeOnTheScreen();
});

// The initials come from the first two words, not the first and last: '  jean luc picard ' gives
// 'jl', with outer spaces skipped and case kept. 'A L' comes back unchanged.
test.each([
  ['Ada Lovelace', 'AL'],
  ['  jean luc picard ', 'jl'],
  ['Cher', 'C'],
  ['A L', 'A L'],
  ['', ''],
])('shortens the name "%s" to "%s"', (name, initials) => {
  expect(initialsOf(name)).toBe(initials);
});
