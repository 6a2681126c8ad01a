/*
 * Builds the social network icons, each as one path on a 20 by 20 grid. An icon's contours are
 * merged and filled by the even-odd rule, so a contour inside another cuts a hole, and one inside
 * that hole is filled again.
 */
import { createIcon, svg } from 'pellucine';

/**
 * The contours are joined without a separator, so each must start with an absolute M and close
 * with Z.
 */
const icon = (...contours: string[]) =>
  createIcon({
    viewBox: '0 0 20 20',
    path: <svg.Path d={contours.join('')} fillRule="evenodd" clipRule="evenodd" />,
  });

/**
 * Two half arcs, because an arc that ends where it starts draws nothing. circle(10, 10, 5) starts
 * at 5 10, goes 10 to the right and then 10 back.
 */
const circle = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0Z`;

export const FacebookIcon = icon(
  'M8.3 19.85A10 10 0 1 1 11.5 19.89V13H13.9L14.4 10H11.5V8.2Q11.5 6.7 13 6.7H14.5V4H12.2Q8.3 4 8.3 7.9V10H5.8V13H8.3Z',
);

export const XIcon = icon(
  'M.8 1H6.7L10.8 6.8L15.8 1H18L11.8 8.2L19.4 19H13.5L9 12.6L3.5 19H1.3L8 11.2Z',
  'M3.7 2.5L14.3 17.5H16.5L5.9 2.5Z',
);

/**
 * From outside in: filled frame, hole, filled disc of radius 5, hole of radius 3. The small dot
 * lies in the first hole, so it is filled.
 */
export const InstagramIcon = icon(
  'M6 0H14A6 6 0 0 1 20 6V14A6 6 0 0 1 14 20H6A6 6 0 0 1 0 14V6A6 6 0 0 1 6 0Z',
  'M6 2A4 4 0 0 0 2 6V14A4 4 0 0 0 6 18H14A4 4 0 0 0 18 14V6A4 4 0 0 0 14 2Z',
  circle(10, 10, 5),
  circle(10, 10, 3),
  circle(15.25, 4.75, 1.25),
);

export const TiktokIcon = icon(
  'M10.5 0H13.8Q14.2 4.4 18.8 4.8V8.2Q16 8.2 13.8 6.6V13.7A6.3 6.3 0 1 1 10.5 8.16Z',
  circle(7.5, 13.7, 3),
);

export const SnapchatIcon = icon(
  'M10 .5Q15.5 .5 15.5 6.5V7.8L17.6 7.4L18.2 9.2L15.9 10.4Q17 13 20 13.8V15.6L17.4 16.3L16.8 17.9L13.6 17.9Q10 21 6.4 17.9H3.2L2.6 16.3L0 15.6V13.8Q3 13 4.1 10.4L1.8 9.2L2.4 7.4L4.5 7.8V6.5Q4.5 .5 10 .5Z',
  'M10 2Q6 2 6 6.5V9.6Q5.2 13.2 2.4 14.6L3.8 15.1L4.3 16.4H7Q10 19.2 13 16.4H15.7L16.2 15.1L17.6 14.6Q14.8 13.2 14 9.6V6.5Q14 2 10 2Z',
);

export const YoutubeIcon = icon(
  'M4 3H16A4 4 0 0 1 20 7V13A4 4 0 0 1 16 17H4A4 4 0 0 1 0 13V7A4 4 0 0 1 4 3Z',
  'M8 7V13L13.2 10Z',
);
