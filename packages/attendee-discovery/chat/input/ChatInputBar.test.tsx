import { fireEvent, screen } from '@testing-library/react-native';
import { renderInRoot, signIn } from 'attendee-common/testing';
import { Keyboard, TextInput } from 'react-native';
import { people } from 'simulator/services';
import { prompts } from '../prompts/prompts';
import { ChatInputBar } from './ChatInputBar';
import { EmptyPrefilledPromptsRow } from './EmptyPrefilledPromptsRow';

const field = () => screen.getByPlaceholderText('Find things to do');
const type = (text: string) => fireEvent.changeText(field(), text);
const grow = (height: number) =>
  fireEvent(field(), 'contentSizeChange', { nativeEvent: { contentSize: { height, width: 200 } } });

it.each([
  ['  jazz \n', {}, ['jazz'], ''],
  ['  ', {}, [], '  '],
  ['jazz', { disabled: true }, [], 'jazz'],
])('submitting "%s" with %j sends %j', async (text, props, sent, left) => {
  const onSend = jest.fn();
  const { rerender } = await renderInRoot(<ChatInputBar onSend={onSend} />);
  type(text);
  rerender(<ChatInputBar onSend={onSend} {...props} />);
  fireEvent(field(), 'submitEditing');
  expect(onSend.mock.calls.flat()).toEqual(sent);
  expect(field().props.value).toBe(left);
});

it('grows with the text up to a limit, and shrinks after sending', async () => {
  await renderInRoot(<ChatInputBar onSend={jest.fn()} />);
  type('one\ntwo');
  grow(40.2);
  expect(field()).toHaveStyle({ height: 41 });
  grow(400);
  expect(field()).toHaveStyle({ minHeight: 400 });
  fireEvent.press(screen.getByRole('button', { name: 'Send' }));
  expect(field()).toHaveStyle({ height: 24 });
});

it('is focused by a press on its caption, too', async () => {
  const focus = jest.mocked(TextInput.prototype.focus).mockClear();
  await renderInRoot(<ChatInputBar onSend={jest.fn()} />);
  fireEvent.press(screen.getByText('Find things to do'));
  expect(focus).toHaveBeenCalledTimes(1);
});

it("doesn't show a half-typed question to the next user", async () => {
  await signIn(people.maya);
  await renderInRoot(<ChatInputBar onSend={jest.fn()} />);
  type('divorce party');
  await signIn(people.jonas);
  expect(field()).toHaveDisplayValue('');
});

describe('the suggestions', () => {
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
    const dismiss = jest.spyOn(Keyboard, 'dismiss').mockClear();
    await renderInRoot(<EmptyPrefilledPromptsRow {...shown} disabled={disabled} onPress={onPress} />);
    fireEvent.press(screen.getByLabelText('Select prompt: Where can I find live music?'));
    expect(onPress.mock.calls.flat()).toEqual(sent);
    expect(dismiss).toHaveBeenCalledTimes(sent.length);
  });
});
