/*
 * Checks what `shareSheet` hands to the native share module on each platform and how it reads the
 * answer. The module is a spy whose replies are mostly queued one call ahead, so a test has to
 * open its sheets in the order of its replies. The last test covers the guard against double taps.
 */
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
  // The empty message becomes an undefined `activityType`, which `toEqual` treats like a missing
  // one.
  native.mockResolvedValueOnce({ success: false, message: '' });
  expect(await shareSheet.open({ message: 'Hello' })).toEqual({ shared: false });
});

it('fails when the phone cannot share the content', async () => {
  native.mockRejectedValueOnce(new Error('No such file'));
  await expect(shareSheet.open({ url: 'file:///missing.png' })).rejects.toThrow('No such file');
});

it('leaves the name of a picture to iOS as it is, and gives Android another for each, without extension', async () => {
  async function nameOn(platform: 'ios' | 'android') {
    poseAs(platform);
    // The Android name ends in the current time in milliseconds, and the clock moves only here.
    // Without this step both Android names would be the same.
    await jest.advanceTimersByTimeAsync(PRESS_PAUSE);
    await shareSheet.open({ url: 'data:image/png;base64,AAAA', filename: 'Vol. 2.png' });
    return (native.mock.lastCall?.[0] as { filename: string } | undefined)?.filename;
  }
  expect(await nameOn('ios')).toBe('Vol. 2.png');
  const first = await nameOn('android');
  // Only the last extension is cut off: "Vol. 2.png" becomes "Vol. 2" and then gets a hyphen and
  // the time, while the dot after "Vol" stays.
  expect(first).toMatch(/^Vol\. 2-\d+$/);
  expect(await nameOn('android')).not.toBe(first);
});

it('gives iOS a link with a preview as one activity item, and Android its title and URL', async () => {
  const link = { url: 'https://link.example/g', title: 'Jazz' };
  await shareSheet.open({ ...link, linkPreview: true });
  // On iOS the address travels inside the activity item alone. Its placeholder is of type "text",
  // since a "url" there would make the library load the page before the sheet opens.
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
  // Clears the calls of the earlier tests, because the counts below start from zero. The promise
  // stays open until `close` is called, like a sheet that the user is still looking at.
  native.mockClear().mockReturnValueOnce(new Promise(resolve => (close = resolve)));
  const first = shareSheet.open({ message: 'Hello' });
  expect(await shareSheet.open({ message: 'Hello' })).toEqual({ shared: false });
  expect(native).toHaveBeenCalledTimes(1);
  close({ success: true, message: '' });
  expect(await first).toEqual({ shared: true });

  // This sheet never answers, so only the timer of `PRESS_PAUSE` can release the guard for the
  // next one.
  native.mockReturnValueOnce(new Promise(() => {}));
  shareSheet.open({ message: 'Hello' });
  await jest.advanceTimersByTimeAsync(PRESS_PAUSE);
  native.mockResolvedValueOnce({ success: true, message: '' });
  expect(await shareSheet.open({ message: 'Hello' })).toEqual({ shared: true });
  // The three are the first sheet, the unanswered one and the last; the ignored tap never reached
  // the module.
  expect(native).toHaveBeenCalledTimes(3);
});
