it('starts in English and UTC on a device that fails to tell its own', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const failure = new Error('no such module');
  // The locale is read while `deviceValues` loads, so the failing methods have to be in place
  // before it is required, in a registry of its own.
  jest.isolateModules(() => {
    const { locales } = require('../device/locales') as typeof import('../device/locales');
    for (const method of ['preferred', 'timeZone'] as const) {
      jest.spyOn(locales, method).mockImplementation(() => {
        throw failure;
      });
    }
    const { phoneTimeZone, USER_CURRENT_LOCALE } =
      require('./deviceValues') as typeof import('./deviceValues');
    expect([USER_CURRENT_LOCALE, phoneTimeZone()]).toEqual(['en-US', 'UTC']);
  });
  // The locale's warning comes first, since the time zone is read only when `phoneTimeZone` is
  // called.
  expect(warn.mock.calls).toEqual([
    ['Failed to get device locale, falling back to en-US:', failure],
    ['Failed to get device timezone, falling back to UTC:', failure],
  ]);
  warn.mockRestore();
});
