/*
 * Draws the area as SVG and lets the user drag it. A press stores its page position in
 * `grabbedAt`, and moves turn the distance from there into `drag`, which shifts grid and circle
 * without telling the parent. The release converts that distance into degrees, adds it to the
 * grid's origin and reports the new centre. The circle returns to the middle as `drag` is cleared,
 * so the parent has to pass the reported centre back as `center`.
 */
import { useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, Text, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import type { AreaMapProps } from './AreaMap';
import { AREA_COLORS, MapCenterDot } from './MapCenterDot';
import { hasMovedFrom, regionAround } from './mapRegion';

const AT_REST = { x: 0, y: 0 };
const GRID = 40;
/** Of the map's height; see the margin of `regionAround`. */
const CIRCLE_RADIUS = 0.4;

/** What `AreaMap.tsx` describes, in a browser: a grid that can be dragged, and the coordinates of its centre. */
export function AreaMap({ center, radiusKm, onMove, style, testID }: AreaMapProps) {
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const [drag, setDrag] = useState(AT_REST);
  const [gridOrigin, setGridOrigin] = useState(AT_REST);
  const grabbedAt = useRef(AT_REST);

  function grab({ nativeEvent }: GestureResponderEvent) {
    grabbedAt.current = { x: nativeEvent.pageX, y: nativeEvent.pageY };
  }

  function follow({ nativeEvent }: GestureResponderEvent) {
    // Measured from the grab and not from the last move, so skipped move events add no error.
    setDrag({ x: nativeEvent.pageX - grabbedAt.current.x, y: nativeEvent.pageY - grabbedAt.current.y });
  }

  function release() {
    const region = regionAround(center, radiusKm);
    // Dragging down uncovers what lies further north, so latitude grows; dragging right uncovers
    // the west, so longitude falls. With a height of 400 and a radius of 80 km the region is about
    // 1.8 degrees high, and 100 pixels down add 0.45. Longitude is divided by the height too,
    // which keeps one scale in both directions.
    const latitude = center.latitude + (drag.y / height) * region.latitudeDelta;
    const longitude = center.longitude - (drag.x / height) * region.longitudeDelta;
    // Keeps the grid where it was dropped, since the drag goes back to zero next.
    setGridOrigin({ x: gridOrigin.x + drag.x, y: gridOrigin.y + drag.y });
    setDrag(AT_REST);
    if (hasMovedFrom(center, { ...region, latitude, longitude })) onMove({ latitude, longitude });
  }

  return (
    <View
      testID={testID}
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={grab}
      onResponderMove={follow}
      onResponderRelease={release}
      onResponderTerminate={() => setDrag(AT_REST)}
      style={[styles.map, style]}
    >
      <Svg width={width} height={height}>
        <Path d={gridLines(width, height, gridOrigin.x + drag.x, gridOrigin.y + drag.y)} stroke="#FFFFFF" />
        <Circle
          cx={width / 2 + drag.x}
          cy={height / 2 + drag.y}
          r={height * CIRCLE_RADIUS}
          strokeWidth={2}
          stroke={AREA_COLORS.outline}
          fill={AREA_COLORS.fill}
        />
      </Svg>
      <MapCenterDot />
      <Text style={styles.coordinates}>
        {center.latitude.toFixed(3)}, {center.longitude.toFixed(3)}
      </Text>
    </View>
  );
}

/**
 * The remainder keeps its sign: an origin of 50 starts the lines at 10, one of -50 at -10, just
 * outside the edge, so no gap opens on either side.
 */
function gridLines(width: number, height: number, originX: number, originY: number) {
  let path = '';
  for (let x = originX % GRID; x < width; x += GRID) path += `M${x} 0V${height}`;
  for (let y = originY % GRID; y < height; y += GRID) path += `M0 ${y}H${width}`;
  return path;
}

const styles = StyleSheet.create({
  map: { backgroundColor: '#DDE6D8' },
  coordinates: { position: 'absolute', left: 8, bottom: 6, fontSize: 11, color: '#4F4F4F' },
});
