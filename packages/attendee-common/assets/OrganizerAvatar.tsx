import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';

interface OrganizerAvatarProps extends SvgProps {
  backgroundColor?: string;
  foregroundColor?: string;
}

/** Stands in for a missing organizer logo: a seal out of which head and shoulders are cut. */
export function OrganizerAvatar({
  backgroundColor = '#161719',
  foregroundColor = '#FFFFFF',
  ...props
}: OrganizerAvatarProps) {
  return (
    <Svg viewBox="0 0 48 48" width={48} height={48} {...props}>
      <Circle cx={24} cy={24} r={24} fill={backgroundColor} />
      <Path
        d="M33.87,10.41L30.49,4.03L24,7.2L17.51,4.03L14.13,10.41L7.01,11.66L8.02,18.81L3,24L8.02,29.19L7.01,36.34L8.91,36.68C11.1,30.46 17.03,26 24,26C30.97,26 36.9,30.46 39.09,36.68L40.99,36.34L39.98,29.19L45,24L39.98,18.81L40.99,11.66ZM24,10A7,7 0 0,0 24,24A7,7 0 0,0 24,10Z"
        fill={foregroundColor}
        fillRule="evenodd"
      />
    </Svg>
  );
}
