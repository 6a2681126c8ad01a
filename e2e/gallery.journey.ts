/*
 * Drives the component gallery in a browser and checks how sheets, menus, toasts and form choices
 * behave under mouse, touch, keyboard and the accessibility tree. Every test starts with
 * openGallery, which loads the page anew, so no test builds on the state of another. moveDown
 * works inside a mouse press that the test itself begins and ends, while swipe carries out a whole
 * touch by itself. Both swipe and unclearControls talk to the browser over the Chrome DevTools
 * Protocol and therefore need a Chromium browser.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, type PhoneOptions, test } from './phone';

test('a sheet opens, takes choices while the keyboard is up, and is dragged away by its handle', async ({
  page,
  platform,
}) => {
  await openGallery(page, platform, 'sheets');
  const opener = page.getByRole('button', { name: 'A list at 75 %' });
  await opener.click();
  const sheet = page.getByRole('dialog', { name: 'Countries' });
  await expect(sheet).toBeVisible();
  // Role queries leave out what is hidden from accessibility, so a count of 0 doesn't mean that
  // the button has left the DOM.
  await expect(opener).toHaveCount(0); // out of a screen reader's reach

  await sheet.getByLabel('Search').click();
  await page.evaluate(() => window.simulator.showKeyboard(true));
  // One click has to choose the row although the keyboard is up; a sheet that spent it on closing
  // the keyboard would fail the next check.
  await sheet.getByRole('button', { name: 'Belgium', exact: true }).click();
  await expect(sheet).toBeHidden();
  await expect(opener).toBeFocused();

  await page.evaluate(() => window.simulator.showKeyboard(false));
  await opener.click();
  const handle = sheet.getByTestId('handle');
  await handle.hover(); // once the sheet has come to rest
  await page.mouse.down();
  // The mouse button stays down between the two moves, so this is a single drag with a stop after
  // 50 pixels, where the sheet must still be open.
  await moveDown(page, handle, 50);
  await expect(sheet).toBeVisible();
  await moveDown(page, handle, 400);
  await page.mouse.up();
  await expect(sheet).toBeHidden();
});

test('a sheet is dragged by its body, from a button too, but not by a list that scrolls', async ({
  page,
  platform,
}) => {
  await openGallery(page, platform, 'sheets');
  await page.getByRole('button', { name: 'A list at 75 %' }).click();
  const firstRow = page.getByRole('button', { name: 'Austria', exact: true });
  // Hovering waits until the row has stopped moving. swipe reads the row's box at once and would
  // otherwise aim at a place that the row is just leaving.
  await firstRow.hover();
  // The list is at its top, so a finger going down has nothing to scroll; the sheet must not take
  // the gesture for itself. The swipe up after it does scroll, and takes the first row out of
  // view.
  await swipe(page, firstRow, 400);
  await expect(firstRow).toBeInViewport();
  await swipe(page, firstRow, -200);
  await expect(firstRow).not.toBeInViewport();
  // Choosing a row closes this sheet, which brings the next opener back into reach.
  await page.getByRole('button', { name: 'France', exact: true }).click();

  await page.getByRole('button', { name: 'A sheet of actions' }).click();
  const action = page.getByRole('button', { name: 'Take photo' });
  await action.hover();
  await page.mouse.down();
  await moveDown(page, action, 60);
  await moveDown(page, action, 20);
  await page.mouse.up();
  await action.hover(); // still there: neither dragged away nor pressed, which closes the sheet, too
  await page.mouse.down();
  await moveDown(page, action, 180);
  await page.mouse.up();
  await expect(action).toBeHidden();
});

test('a menu at the edge of the screen stays on it and is used by the keyboard', async ({
  page,
  platform,
}) => {
  await openGallery(page, platform, 'menus');
  const trigger = page.getByRole('button', { name: 'Ad options' });
  await trigger.press('Enter');
  const menu = page.getByRole('menu', { name: 'Ad options' });
  const item = (name: string) => menu.getByRole('menuitem', { name });
  await expect(item('Hide this ad')).toBeFocused();
  // A ratio of 1 asks for the whole menu inside the viewport, not just a part of it.
  await expect(menu).toBeInViewport({ ratio: 1 });

  // Each key starts from the item that the one before left focused, so the order matters:
  // ArrowDown on Share, where End landed, wraps round to the first item, and the letter s jumps to
  // the item that begins with it. The last pair leaves the focus on Report ad, which Enter then
  // chooses.
  for (const [key, name] of [
    ['ArrowDown', 'Report ad'],
    ['End', 'Share'],
    ['ArrowDown', 'Hide this ad'],
    ['s', 'Share'],
    ['Home', 'Hide this ad'],
    ['ArrowDown', 'Report ad'],
  ] as const) {
    await page.keyboard.press(key);
    await expect(item(name)).toBeFocused();
  }
  await page.keyboard.press('Enter');
  await expect(menu).toBeHidden();
  await expect(page.getByText('Report ad chosen')).toBeVisible();
  await expect(trigger).toBeFocused();

  await trigger.press('Enter');
  await page.keyboard.press('Escape');
  await expect(menu).toBeHidden();
});

test('toasts stand together until one replaces them all', async ({ page, platform }) => {
  await openGallery(page, platform, 'toasts');
  const press = (name: string) => page.getByRole('button', { name }).first().click();
  await press('Add a toast');
  await press('Add a toast');
  await expect(page.getByRole('alert').filter({ hasText: 'One more' })).toHaveCount(2);
  await press('Replace all toasts');
  await expect(page.getByRole('alert').filter({ hasText: 'The only one' })).toBeVisible();
  await expect(page.getByRole('alert').filter({ hasText: 'One more' })).toHaveCount(0);
});

test('a reason is chosen from the sheet of a select', async ({ page, platform }) => {
  await openGallery(page, platform, 'menus');
  await page.getByRole('button', { name: 'Reason, Select one' }).first().click();
  await page.getByRole('radio', { name: 'Another reason' }).click();
  // The button's name carries the current choice, so finding it under the new name already proves
  // that the choice was taken over.
  await page.getByRole('button', { name: 'Reason, Another reason' }).click();
  await expect(page.getByRole('radio', { name: 'Another reason' })).toBeChecked();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('radio')).toHaveCount(0);
});

test('checkboxes, switches and radio buttons change and tell their state', async ({ page, platform }) => {
  await openGallery(page, platform, 'choices');
  const food = page.getByRole('checkbox', { name: 'Food' });
  await expect(food).not.toBeChecked();
  await food.click();
  await expect(food).toBeChecked();
  await expect(page.getByRole('checkbox', { name: 'Music' }).nth(2)).toBeChecked({ indeterminate: true });

  const reminders = page.getByRole('switch', { name: 'Reminders' }).first();
  await reminders.click();
  await expect(reminders).toBeChecked();

  const prices = page.getByRole('radiogroup', { name: 'Price' }).first();
  await prices.getByRole('radio', { name: 'Paid' }).click();
  await expect(prices.getByRole('radio', { name: 'Paid' })).toBeChecked();
  await expect(prices.getByRole('radio', { name: 'Free' })).not.toBeChecked();
  // The click left the focus in the group, so the arrow both moves to Free and checks it.
  await page.keyboard.press('ArrowUp');
  await expect(prices.getByRole('radio', { name: 'Free' })).toBeChecked();
});

test('a screen reader finds a name on every control, and the state of every choice', async ({
  page,
  platform,
}) => {
  await openGallery(page, platform, '');
  expect(await unclearControls(page)).toEqual([]);

  for (const opener of ['A list at 75 %', 'A question', 'Ad options', 'PROMOTED', 'Reason, Select one']) {
    await page.getByRole('button', { name: opener }).first().click();
    expect(await unclearControls(page)).toEqual([]);
    // The sheet or menu has to go before the next opener can be found and clicked.
    await page.keyboard.press('Escape');
  }
});

/**
 * Moves the pointer to the given distance below the handle's top edge. The box is read at each
 * call, so in a drag with several moves each distance counts from where the handle is by then.
 */
async function moveDown(page: Page, handle: Locator, distance: number) {
  const place = await handle.boundingBox();
  if (!place) throw new Error('There is no handle to move');
  // Ten steps give the page a trail of move events, as a real drag does, instead of one jump.
  await page.mouse.move(place.x + place.width / 2, place.y + distance, { steps: 10 });
}

/** With a finger: a list doesn't scroll with a mouse that drags it. */
async function swipe(page: Page, from: Locator, distance: number) {
  const place = await from.boundingBox();
  if (!place) throw new Error('There is nothing to swipe');
  const session = await page.context().newCDPSession(page);
  // way is the share of the distance covered so far: for a distance of 400 the finger goes 100,
  // 200, 300 and 400 pixels below the row's centre. The box is read once, so the finger keeps its
  // path even when the row moves along.
  const touch = (type: 'touchStart' | 'touchMove', way: number) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: [{ x: place.x + place.width / 2, y: place.y + place.height / 2 + way * distance }],
    });
  await touch('touchStart', 0);
  for (const way of [0.25, 0.5, 0.75, 1]) await touch('touchMove', way);
  await session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await session.detach();
}

async function openGallery(page: Page, platform: PhoneOptions['platform'], section: string) {
  await page.goto(`/?platform=${platform}&gallery=${section}`);
  await page.getByRole('navigation', { name: 'Sections' }).waitFor();
}

const controls = ['button', 'checkbox', 'link', 'menuitem', 'radio', 'slider', 'switch', 'tab', 'textbox'];
const choices = ['checkbox', 'radio', 'switch'];

/** The controls that the browser's accessibility tree has without a name, or without the state that they need. */
async function unclearControls(page: Page) {
  const session = await page.context().newCDPSession(page);
  const { nodes } = await session.send('Accessibility.getFullAXTree');
  await session.detach();
  const found = nodes.filter(node => !node.ignored && controls.includes(node.role?.value));
  // Without this check, a page with no controls in its tree would pass as one without faults.
  expect(found).not.toEqual([]);
  // Each control comes back as text with its role, name and DOM node id, so that a failed
  // comparison with [] shows which one it is; a nameless button could read: button "" 42.
  return found
    .filter(
      ({ role, name, properties = [] }) =>
        !name?.value?.trim() ||
        (choices.includes(role?.value) && !properties.some(property => property.name === 'checked')),
    )
    .map(({ role, name, backendDOMNodeId }) => `${role?.value} "${name?.value}" ${backendDOMNodeId}`);
}
