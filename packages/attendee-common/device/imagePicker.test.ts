import { launchImageLibrary } from 'react-native-image-picker';
import { poseAs } from '../testing';
import { imagePicker } from './imagePicker';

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
