/*
 * Draws placeholders for the profile header from top to bottom: a circle for the avatar, a bar for
 * the name, three pairs of short bars for the figures and a rounded bar for the button. The long
 * bars follow the width of the window.
 */
import { color, Spacer } from 'attendee-common';
import { Loading } from 'pellucine';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

export function OrganizerProfileHeaderSkeleton() {
  // Leaves 16 points free on either side, since the column is centred. The hook renders again when
  // the window changes, for example on rotation.
  const width = useWindowDimensions().width - 32;
  return (
    <View aria-hidden style={styles.header}>
      <Loading.ContentLoader width={96} height={96} backgroundColor={color.background.skeleton}>
        <Loading.Circle x={48} y={48} r={48} />
      </Loading.ContentLoader>
      <Spacer height={8} />
      <Loading.ContentLoader width={width} height={32} backgroundColor={color.background.skeleton}>
        <Loading.Rect width={width} height={32} rx={2} />
      </Loading.ContentLoader>
      <Spacer height={8} />
      <Loading.ContentLoader width={width} height={50} backgroundColor={color.background.skeleton}>
        {STATS.flatMap(left => [
          <Loading.Rect key={`${left} label`} x={left * width} y={4} width={80} height={18} />,
          <Loading.Rect key={`${left} value`} x={left * width} y={28} width={80} height={18} />,
        ])}
        {DIVIDERS.map(left => (
          <Loading.Rect key={left} x={left * width} y={4} width={2} height={42} />
        ))}
      </Loading.ContentLoader>
      <Spacer height={8} />
      <Loading.ContentLoader width={width} height={32} backgroundColor={color.background.skeleton}>
        <Loading.Rect width={width} height={32} rx={16} />
      </Loading.ContentLoader>
      <Spacer height={24} />
    </View>
  );
}

/** Left edges, as parts of the width. */
const STATS = [0.12, 0.42, 0.72];
/**
 * They fall into the gaps between the figures. At a width of 343 the first figure runs from 41 to
 * 121, the divider stands at 123 and the next figure begins at 144.
 */
const DIVIDERS = [0.36, 0.66];

const styles = StyleSheet.create({ header: { alignItems: 'center' } });
