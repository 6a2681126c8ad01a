/*
 * Runs the polling loop against a scripted service under fake timers, and compares the cursors it
 * asked with, the batches it handed on and the reason it stopped. The cases cover the end of an
 * answer, the limit on reads without news, the limit on reads in all, and a stop by the caller.
 */
import { pollChatState } from './pollChatState';

const note = { requestType: 'simple_message', role: 'status', message: 'Searching' };
const results = { requestType: 'search_results', results: [] };
const error = { requestType: 'error_response' };

/** The service's replies in turn; the last one is repeated. */
async function read(replies: unknown[], mayContinue?: () => boolean) {
  const getChatState = jest.fn(async (_chatId: string, _cursor: string) =>
    replies.length > 1 ? replies.shift() : replies[0],
  );
  const onItems = jest.fn();
  // Not awaited yet, because the loop pauses between reads and the fake clock has to be advanced
  // first.
  const reading = pollChatState({ getChatState }, 'chat', '0', onItems, { mayContinue });
  // At the default pause of one second this is enough for 300 reads.
  await jest.advanceTimersByTimeAsync(300_000);
  const cursors = getChatState.mock.calls.map(([, cursor]) => cursor);
  return { result: await reading, cursors, batches: onItems.mock.calls.flat() };
}

it('hands on each batch, and drops what follows the end of the answer', async () => {
  const { result, cursors, batches } = await read([
    { cursor: '1', payload: [note] },
    'Busy',
    { cursor: '2', payload: [note, results, error] },
  ]);
  // "Busy" isn't a record, so the cursor stays at 1 and is asked for again.
  expect(cursors).toEqual(['0', '1', '1']);
  // The results end the answer, so the error behind them in the same batch is cut off.
  expect(batches).toEqual([[note], [note, results]]);
  expect(result).toEqual({
    cursor: '2',
    payload: [note, note, results],
    stoppedOnTerminal: true,
    stoppedOnTimeout: false,
  });
});

it('gives up after 30 reads without a new cursor', async () => {
  const { result, cursors } = await read([{ cursor: '0' }, { cursor: '1', payload: [] }]);
  // The read that brings the new cursor is the first of the 30.
  expect(cursors).toEqual(['0', '0', ...Array(29).fill('1')]);
  expect(result).toMatchObject({ stoppedOnTerminal: false, stoppedOnTimeout: true });
});

it('gives up on a service that sends new cursors without end', async () => {
  // More replies than the 300 reads allowed, with a new cursor in nearly each, so the count of
  // idle reads can't be what ends the loop.
  const endless = Array.from({ length: 400 }, (_, index) => ({ cursor: `${index}`, payload: [note] }));
  const { result, cursors } = await read(endless);
  expect(cursors).toHaveLength(300);
  expect(result).toMatchObject({ stoppedOnTerminal: false, stoppedOnTimeout: true });
});

it('stops when it is told to', async () => {
  let reads = 0;
  // The check is true for the counts 0 and 1 and false for 2, so a third read never starts.
  // Neither limit is reached, hence no timeout.
  const { result, cursors } = await read([{}], () => reads++ < 2);
  expect(cursors).toHaveLength(2);
  expect(result).toMatchObject({ stoppedOnTerminal: false, stoppedOnTimeout: false });
});
