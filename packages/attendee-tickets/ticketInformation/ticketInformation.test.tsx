/*
 * Renders the ticket information of a stored order and checks the numbering and the folding
 * answers. No layout takes place in the test, so it reports heights itself.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { pass, signIn } from 'attendee-common/testing';
import { backend, buildOrder, people } from 'simulator/services';
import { TicketsScreen } from '../testing';
import { EditTicketInformation } from './EditTicketInformation';

const answers = [{ question_id: '1', type: 'text', question: 'How will you come?', answer: 'By ferry' }];

// The user and the order have to exist before the render, and `pass` lets the order load.
beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  await signIn(people.maya);
  // `undefined` stands for a refund state that isn't known. Such a ticket is left out like the
  // refunded one, so the second and fourth remain.
  const attendees = [{ refunded: true }, { answers }, { refunded: undefined }, {}];
  backend.orders.add(people.maya.id, buildOrder({ id: '71', attendees }));
  const route = { key: '1', name: 'EditTicketInformation', params: { order_id: '71' } } as const;
  render(<EditTicketInformation route={route} />, { wrapper: TicketsScreen });
  await pass();
});

it('numbers the tickets that are known not to be refunded', () => {
  expect(screen.getAllByText(/^Ticket \d/).map(line => line.props.children)).toEqual([
    'Ticket 1/2',
    'Ticket 2/2',
  ]);
});

it('opens and closes the answers to the height that was measured first', async () => {
  const hidden = { includeHiddenElements: true };
  const panel = () => screen.getByTestId('answers', hidden);
  // Reports to every mounted copy of the content, the invisible one included.
  const report = (height: number) => {
    for (const content of screen.getAllByTestId('answers-content', hidden)) {
      fireEvent(content, 'layout', { nativeEvent: { layout: { height } } });
    }
  };
  const press = async (name: RegExp) => {
    fireEvent.press(screen.getByRole('link', { name }));
    // Longer than the 400 ms that closing takes.
    await pass(1000);
  };

  expect(screen.queryByText('By ferry')).toBeNull();
  // 0 is ignored, 180 is kept, and 90 comes too late.
  report(0);
  report(180);
  report(90);
  // The second round shows that the height outlasts a collapse.
  for (let time = 0; time < 2; time++) {
    await press(/^View/);
    expect(panel()).toHaveStyle({ height: 180 });
    expect(screen.getByText('By ferry')).toBeOnTheScreen();
    await press(/^Collapse/);
    expect(panel()).toHaveStyle({ height: 0 });
    expect(screen.queryByText('By ferry')).toBeNull();
  }
});
