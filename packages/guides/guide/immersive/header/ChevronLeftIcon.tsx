/*
 * A left-pointing chevron, drawn in the current color on a 12 by 24 canvas.
 */
import { createIcon, svg } from 'pellucine';

export const ChevronLeftIcon = createIcon({
  viewBox: '0 0 12 24',
  path: (
    <svg.Path
      fill="currentColor"
      fillRule="evenodd"
      clipRule="evenodd"
      d="M1.5 12 9.1 4.7l1.4 1.45L4.4 12l6.1 5.85-1.4 1.45z"
    />
  ),
});
