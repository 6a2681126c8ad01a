/*
 * Runs the picker against a mocked library: the type it reports for a picture, how it is
 * presented, and the lock that keeps a second one from opening on iOS. The lock belongs to the
 * module and outlives a test, so a pick left open would block the next one.
 */
import { launchImageLibrary } from 'react-native-image-picker';
import { leaveApp, pass, poseAs, returnToApp } from '../testing';
import { imagePicker, LONGEST_PICK } from './imagePicker';

jest.mock('react-native-image-picker');

it.each([
  ['android', 'image/heic', 'image/jpeg'],
  ['android', 'image/gif', 'image/jpeg'],
  ['android', 'image/png', 'image/png'],
  ['ios', 'image/gif', 'image/gif'],
] as const)('on %s, a picture that was %s goes out as %s', async (platform, type, expected) => {
  poseAs(platform);
  jest.mocked(launchImageLibrary).mockResolvedValue({ assets: [{ uri: 'file:///1', type }] });
  expect(await imagePicker.chooseFromLibrary(1024)).toEqual({
    assets: [{ uri: 'file:///1', type: expected }],
  });
});

it("can't be swiped away while a photo loads, as a sheet on iOS can", async () => {
  poseAs('ios');
  await imagePicker.chooseFromLibrary(1024);
  expect(launchImageLibrary).toHaveBeenLastCalledWith(
    expect.objectContaining({ presentationStyle: 'overFullScreen' }),
  );
});

it('opens no second picker on iOS while a photo loads, which would answer in its place', async () => {
  poseAs('ios');
  const picked = { assets: [{ uri: 'file:///1' }] };
  let load = (_picked: typeof picked) => {};
  // The reset clears the calls of the tests above, so the counts below start at zero.
  const launch = jest.mocked(launchImageLibrary).mockReset();
  launch.mockImplementation(() => new Promise(resolve => (load = resolve)));
  const choose = () => imagePicker.chooseFromLibrary(1024);

  const first = choose();
  leaveApp();
  // Twice the limit passes while the app is away, yet the next pick is still refused: that time
  // must not use up the limit.
  await returnToApp(LONGEST_PICK * 2);
  const second = choose();
  expect(launch).toHaveBeenCalledTimes(1);
  expect(await second).toEqual({ errorMessage: expect.any(String) });
  // Still answers the first pick, because the refused one never reached the library.
  load(picked);
  expect(await first).toEqual(picked);

  // One that the host closes never answers.
  choose();
  // The first answer released the lock, so this launch goes through. It stays unanswered, and only
  // the limit frees the way for the third.
  expect(launch).toHaveBeenCalledTimes(2);
  await pass(LONGEST_PICK);
  choose();
  expect(launch).toHaveBeenCalledTimes(3);
});
