/*
 * Checks which addresses are handed to the system for a place. `phone` sets the platform and the
 * schemes that count as installed, and `opened` records each address instead of opening it.
 */
import { Alert, Linking } from 'react-native';
import { poseAs } from '../testing';
import { mapLinks } from './mapLinks';

/**
 * The spaces and the ampersand show whether the title is encoded; left as it is, "&" would begin
 * another parameter.
 */
const hall = { latitude: 52.5, longitude: -13.4, title: 'Hall & Bar' };
const dialog = { title: 'Open in Maps', message: 'Which app?', cancel: 'Cancel' };
const opened = jest.spyOn(Linking, 'openURL');

beforeEach(() => opened.mockReset().mockResolvedValue(undefined));

function phone(os: 'ios' | 'android', ...schemes: string[]) {
  poseAs(os);
  jest
    .spyOn(Linking, 'canOpenURL')
    .mockImplementation(async address => schemes.some(scheme => address.startsWith(`${scheme}:`)));
}

it('opens a place in an installed app', async () => {
  phone('ios', 'maps', 'uber');
  const apps = await mapLinks.installedApps(hall);
  expect(apps.map(app => app.id)).toEqual(['apple-maps', 'uber']);
  await apps[0]?.open();
  expect(opened).toHaveBeenCalledWith('maps://?ll=52.5%2C-13.4&q=Hall%20%26%20Bar');
});

it('counts an app that cannot be asked for as missing', async () => {
  phone('android');
  // Replaces the answers that `phone` has just set up, so it must come after that call.
  jest.spyOn(Linking, 'canOpenURL').mockRejectedValue(new Error('not declared'));
  expect(await mapLinks.installedApps(hall)).toEqual([]);
});

it('lets the user pick on iOS', async () => {
  phone('ios', 'maps', 'waze');
  // Presses the second button. The apps keep the order of the list and "Cancel" comes last, so
  // this is Waze, after Apple Maps.
  jest.spyOn(Alert, 'alert').mockImplementation((_title, _message, buttons) => buttons?.[1]?.onPress?.());
  await mapLinks.showLocation(hall, dialog);
  expect(opened.mock.calls).toEqual([['waze://?ll=52.5%2C-13.4&navigate=yes']]);
});

it('shows the place in the browser where Android has no app for it', async () => {
  phone('android');
  // Only the first address fails, the "geo" one; the web address after it gets the success set
  // before each test.
  opened.mockRejectedValueOnce(new Error('No activity found'));
  await mapLinks.showLocation(hall, dialog);
  expect(opened.mock.calls).toEqual([
    ['geo:52.5,-13.4?q=52.5%2C-13.4(Hall%20%26%20Bar)'],
    ['https://www.google.com/maps/search/?api=1&query=52.5%2C-13.4'],
  ]);
});
