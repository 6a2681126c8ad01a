import Svg, { Path, type SvgProps } from 'react-native-svg';

/** The seal of a verified organizer: a check mark cut out of a star, on a larger, rounded one. */
export function VerificationBadge({ color = '#FF5010', ...props }: SvgProps) {
  return (
    <Svg viewBox="0 0 28 28" width={28} height={28} {...props}>
      <Path
        d="M14,1.4L17.37,3.63L21.41,3.81L22.82,7.59L25.98,10.11L24.9,14L25.98,17.89L22.82,20.41L21.41,24.19L17.37,24.37L14,26.6L10.63,24.37L6.59,24.19L5.18,20.41L2.02,17.89L3.1,14L2.02,10.11L5.18,7.59L6.59,3.81L10.63,3.63Z"
        fill="#F5F5F0"
        stroke="#F5F5F0"
        strokeWidth={2.4}
        strokeLinejoin="round"
      />
      <Path
        d="M14,4.4L16.44,6.49L19.64,6.23L20.39,9.36L23.13,11.03L21.9,14L23.13,16.97L20.39,18.64L19.64,21.77L16.44,21.51L14,23.6L11.56,21.51L8.36,21.77L7.61,18.64L4.87,16.97L6.1,14L4.87,11.03L7.61,9.36L8.36,6.23L11.56,6.49ZM12.9,17.9L9.4,14.4L10.7,13.1L12.9,15.3L17.4,10.8L18.7,12.1Z"
        fill={color}
        fillRule="evenodd"
      />
    </Svg>
  );
}
