import { LottiePlayer } from 'attendee-common';
import spinner from '../../images/spinnerAnimation.json';

/** White on a filled button, black on an outlined one. */
export const FollowSpinner = ({ isDark }: { isDark: boolean }) => (
  <LottiePlayer source={isDark ? darkSpinner : spinner} style={{ width: 20, height: 20 }} />
);

/** The animation's "c" are its colours. Browsers can't tint an animation while it plays. */
const darkSpinner: typeof spinner = JSON.parse(JSON.stringify(spinner), (key, value) =>
  key === 'c' ? { a: 0, k: [0, 0, 0, 1] } : value,
);
