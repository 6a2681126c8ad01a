/*
 * Checks that final and pending are exact opposites, also for a list without any status, which
 * counts as final.
 */
import { isFinalStatus, isPendingStatus, Status } from './Status';

it.each([
  [[], true],
  [[Status.Ready, Status.Error], true],
  [[Status.Ready, Status.Loading], false],
  [[Status.Initial, Status.Error], false],
])('counts %j as final: %s, and as pending otherwise', (statuses, isFinal) => {
  expect([isFinalStatus(...statuses), isPendingStatus(...statuses)]).toEqual([isFinal, !isFinal]);
});
