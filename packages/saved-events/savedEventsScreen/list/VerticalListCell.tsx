import { type CellProps, MeasuredCell } from 'attendee-common';
import { useWindowDimensions } from 'react-native';

/** Below its picture, which is half as high as wide, a card has about this much text. */
const TEXT_HEIGHT = 130;

export function VerticalListCell(props: CellProps) {
  const { width } = useWindowDimensions();
  return <MeasuredCell {...props} estimatedHeight={width / 2 + TEXT_HEIGHT} />;
}
