/*
 * Checks that a page counts one screen view when it appears, and a second one when the user leaves
 * the app and comes back to the same page.
 */
import { leaveApp, pass, recordAnalytics, renderInRoot, returnToApp } from 'attendee-common/testing';
import { useScreenViewOnFocus } from './useScreenViewOnFocus';

function Page() {
  useScreenViewOnFocus('Page');
  return null;
}

it("counts the return from the system's settings as another view", async () => {
  const { names } = recordAnalytics();
  await renderInRoot(<Page />);
  await pass();
  expect(names).toEqual(['Page']);
  leaveApp();
  await returnToApp(1000);
  expect(names).toEqual(['Page', 'Page']);
});
