/*
 * Tests the input bar and the row of suggestions through what a user does: typing, submitting,
 * pressing the caption and choosing a prompt. The keyboard cases replace the native focus calls
 * with a small model, since no real keyboard exists here.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInRoot, signIn } from 'attendee-common/testing';
import { Keyboard, TextInput } from 'react-native';
import { people } from 'simulator/services';
import { prompts } from '../prompts/prompts';
import { ChatInputBar } from './ChatInputBar';
import { EmptyPrefilledPromptsRow } from './EmptyPrefilledPromptsRow';

const field = () => screen.getByPlaceholderText('Find things to do');
const type = (text: string) => fireEvent.changeText(field(), text);
/**
 * The event carries its own text, which may be newer than the state of the last render.
 */
const submit = (text: string) => fireEvent(field(), 'submitEditing', { nativeEvent: { text } });

it.each([
  ['  jazz \n', {}, ['jazz'], ''],
  ['  ', {}, [], '  '],
  ['jazz', { disabled: true }, [], 'jazz'],
])('submitting "%s" with %j sends %j', async (text, props, sent, left) => {
  const onSend = jest.fn();
  const { rerender } = await renderInRoot(<ChatInputBar onSend={onSend} />);
  type(text);
  // Disabled only after typing, so that there is a text left which the submit must not send or
  // clear.
  rerender(<ChatInputBar onSend={onSend} {...props} />);
  submit(text);
  expect(onSend.mock.calls.flat()).toEqual(sent);
  // Spaces alone aren't sent and stay in the field.
  expect(field().props.value).toBe(left);
});

it('sends the last letters when they come together with the submit, before React renders', async () => {
  const onSend = jest.fn();
  await renderInRoot(<ChatInputBar onSend={onSend} />);
  type('ja');
  // Both events share one act, so the submit comes while the state still holds "ja".
  act(() => {
    type('jazz');
    submit('jazz');
  });
  expect(onSend.mock.calls).toEqual([['jazz']]);
  expect(field()).toHaveDisplayValue('');
});

it('stays empty when the keyboard corrects the last word of a sent question', async () => {
  await renderInRoot(<ChatInputBar onSend={jest.fn()} />);
  // Sending replaces the field with a new one, so the old one is kept here to receive the late
  // correction.
  const sentField = field();
  type('jaz');
  fireEvent.press(screen.getByRole('button', { name: 'Send' }));
  fireEvent.changeText(sentField, 'jazz');
  expect(field()).toHaveDisplayValue('');
});

it.each([
  ['without the focus', false, false],
  ['after the back button has closed the keyboard', true, false],
  ['while it is open', true, true],
])('shows the keyboard after a press on its caption %s', async (_, isFocused, isOpen) => {
  // hasFlickered records whether a blur closed a keyboard that was open.
  const keyboard = { isFocused, isOpen, hasFlickered: false };
  jest.spyOn(Keyboard, 'isVisible').mockImplementation(() => keyboard.isOpen);
  jest.mocked(TextInput.prototype.blur).mockImplementation(() => {
    // The new values are worked out before they are assigned, so hasFlickered sees isOpen as it
    // was before the blur.
    Object.assign(keyboard, { isFocused: false, isOpen: false, hasFlickered: keyboard.isOpen });
  });
  jest.mocked(TextInput.prototype.focus).mockImplementation(() => {
    // Focusing a focused field does nothing, so without a blur first the keyboard would stay
    // closed in the second case.
    if (!keyboard.isFocused) Object.assign(keyboard, { isFocused: true, isOpen: true });
  });
  await renderInRoot(<ChatInputBar onSend={jest.fn()} />);
  fireEvent.press(screen.getByText('Find things to do'));
  expect(keyboard).toEqual({ isFocused: true, isOpen: true, hasFlickered: false });
});

it("doesn't show a half-typed question to the next user", async () => {
  await signIn(people.maya);
  await renderInRoot(<ChatInputBar onSend={jest.fn()} />);
  type('divorce party');
  await signIn(people.jonas);
  expect(field()).toHaveDisplayValue('');
});

describe('the suggestions', () => {
  // Meets each condition for showing the row; the cases then take one away.
  const shown = { items: prompts, isKeyboardVisible: true, autoFocus: true };

  it.each([
    [{}, 6],
    [{ isKeyboardVisible: false }, 0],
    [{ autoFocus: false }, 0],
  ])('with %j are %i', async (props, count) => {
    await renderInRoot(<EmptyPrefilledPromptsRow {...shown} onPress={jest.fn()} {...props} />);
    expect(screen.queryAllByRole('button')).toHaveLength(count);
  });

  it.each([
    [false, ['Where can I find live music?']],
    [true, []],
  ])('while disabled is %s send %j', async (disabled, sent) => {
    const onPress = jest.fn();
    // The spy may still hold calls from the case before, which would spoil the count below.
    const dismiss = jest.spyOn(Keyboard, 'dismiss').mockClear();
    await renderInRoot(<EmptyPrefilledPromptsRow {...shown} disabled={disabled} onPress={onPress} />);
    fireEvent.press(screen.getByLabelText('Select prompt: Where can I find live music?'));
    expect(onPress.mock.calls.flat()).toEqual(sent);
    // The keyboard closes once for a prompt that is sent, and not at all while disabled.
    expect(dismiss).toHaveBeenCalledTimes(sent.length);
  });
});
