import { NativeModules } from 'react-native';
import { PRESS_PAUSE } from '../interaction/usePressGuard';
import { poseAs } from '../testing';
import { shareSheet } from './shareSheet';

const native = jest.spyOn(NativeModules.RNShare, 'open');

it('tells sharing, with what, from closing the sheet', async () => {
  native.mockResolvedValueOnce({ success: true, message: 'com.apple.UIKit.activity.Mail' });
  expect(await shareSheet.open({ message: 'Hello' })).toEqual({
    shared: true,
    activityType: 'com.apple.UIKit.activity.Mail',
  });
  native.mockResolvedValueOnce({ success: false, message: '' });
  expect(await shareSheet.open({ message: 'Hello' })).toEqual({ shared: false });
});

it('fails when the phone cannot share the content', async () => {
  native.mockRejectedValueOnce(new Error('No such file'));
  await expect(shareSheet.open({ url: 'file:///missing.png' })).rejects.toThrow('No such file');
});

it.each([
  ['ios', 'Vol. 2.png'],
  ['android', 'Vol. 2'],
] as const)(
  'names a picture for %s as "%s": only Android appends the extension',
  async (platform, filename) => {
    poseAs(platform);
    await shareSheet.open({ url: 'data:image/png;base64,AAAA', filename: 'Vol. 2.png' });
    expect(native).toHaveBeenLastCalledWith(expect.objectContaining({ filename }));
  },
);

it('gives iOS a link with a preview as one activity item, and Android its title and URL', async () => {
  const link = { url: 'https://link.example/g', title: 'Jazz' };
  await shareSheet.open({ ...link, linkPreview: true });
  expect(native.mock.lastCall?.[0]).not.toHaveProperty('url');
  expect(native.mock.lastCall?.[0]).toMatchObject({
    activityItemSources: [
      {
        placeholderItem: { type: 'text', content: link.url },
        item: { default: { type: 'url', content: link.url } },
        linkMetadata: link,
      },
    ],
  });
  poseAs('android');
  await shareSheet.open({ ...link, linkPreview: true });
  expect(native.mock.lastCall?.[0]).toMatchObject(link);
});

it('opens one sheet for a double tap, and another once the first was closed or never answered', async () => {
  let close = (_: unknown) => {};
  native.mockClear().mockReturnValueOnce(new Promise(resolve => (close = resolve)));
  const first = shareSheet.open({ message: 'Hello' });
  expect(await shareSheet.open({ message: 'Hello' })).toEqual({ shared: false });
  expect(native).toHaveBeenCalledTimes(1);
  close({ success: true, message: '' });
  expect(await first).toEqual({ shared: true });

  native.mockReturnValueOnce(new Promise(() => {}));
  shareSheet.open({ message: 'Hello' });
  await jest.advanceTimersByTimeAsync(PRESS_PAUSE);
  native.mockResolvedValueOnce({ success: true, message: '' });
  expect(await shareSheet.open({ message: 'Hello' })).toEqual({ shared: true });
  expect(native).toHaveBeenCalledTimes(3);
});
