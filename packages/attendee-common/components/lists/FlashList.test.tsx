import '@shopify/flash-list/jestSetup';
import { act, render, screen } from '@testing-library/react-native';
import { Actionsheet } from 'pellucine';
import { useState } from 'react';
import { AccessibilityInfo, Pressable, Text } from 'react-native';
import { pass, tap } from '../../testing';
import { FlashList } from './FlashList';

/** A press on a guest removes them. */
function GuestList() {
  const [guests, setGuests] = useState(['Ana', 'Ben', 'Cleo', 'Dan']);
  const remove = (name: string) => setGuests(all => all.filter(guest => guest !== name));
  return (
    <FlashList
      data={guests}
      keyExtractor={(name, index) => `${name}-${index}`}
      renderItem={({ item }) => (
        <Pressable onPress={() => remove(item)}>
          <Text>{item}</Text>
        </Pressable>
      )}
    />
  );
}

/** The first guest stands at the top of the window, each further one 60 points below. */
const tapOn = (name: string) => tap(screen.getByText(name), { y: 60 * guests().indexOf(name) });
const guests = () => screen.getAllByText(/./).map(({ props }) => props.children);

it('keeps the second tap from the row that has moved under the finger', async () => {
  render(<GuestList />);
  tapOn('Ben');
  await pass(390);
  tapOn('Cleo');
  expect(guests()).toEqual(['Ana', 'Cleo', 'Dan']);
  await pass(10);
  tapOn('Cleo');
  expect(guests()).toEqual(['Ana', 'Dan']);
});

it('takes presses on the other rows at once', () => {
  render(<GuestList />);
  tapOn('Cleo');
  tapOn('Ben');
  expect(guests()).toEqual(['Ana', 'Dan']);
});

it('takes a second tap when the list has only grown', () => {
  const greet = jest.fn();
  const list = (names: string[]) => (
    <FlashList
      data={names}
      keyExtractor={name => name}
      renderItem={({ item }) => <Pressable accessibilityLabel={item} onPress={greet} />}
    />
  );
  render(list(['Ana']));
  tap(screen.getByLabelText('Ana'));
  screen.rerender(list(['Ana', 'Ben']));
  tap(screen.getByLabelText('Ana'));
  expect(greet).toHaveBeenCalledTimes(2);
});

it('takes each press on a sheet that is declared in the list and changes its rows', async () => {
  function Results() {
    const [day, setDay] = useState(1);
    return (
      <FlashList
        data={[`Day ${day}`]}
        keyExtractor={name => name}
        renderItem={({ item }) => <Text>{item}</Text>}
        ListHeaderComponent={
          <Actionsheet isOpen>
            <Pressable accessibilityLabel="Next day" onPress={() => setDay(day + 1)} />
          </Actionsheet>
        }
      />
    );
  }
  render(<Results />);
  await pass(700);
  for (const _ of ['first', 'second', 'third']) tap(screen.getByLabelText('Next day'));
  expect(screen.getByText('Day 4')).toBeTruthy();
});

it("doesn't hold up a screen reader", async () => {
  jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValueOnce(true);
  render(<GuestList />);
  tapOn('Ben');
  await act(async () => {});
  tapOn('Cleo');
  expect(guests()).toEqual(['Ana', 'Dan']);
});
