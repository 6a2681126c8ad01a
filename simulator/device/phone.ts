/** Which phone the simulator poses as, taken from the page's address (`?platform=android`). */
export const phonePlatform: 'ios' | 'android' =
  new URLSearchParams(window.location.search).get('platform') === 'android' ? 'android' : 'ios';
