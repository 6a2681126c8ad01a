import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import MapView, { Circle, type Details } from 'react-native-maps';
import { AREA_COLORS, MapCenterDot } from './MapCenterDot';
import { hasMovedFrom, type MapRegion, regionAround } from './mapRegion';
import type { Position } from './position';

export interface AreaMapProps {
  /** Where the map starts; afterwards, what `onMove` last reported. */
  center: Position;
  radiusKm: number;
  /** The user has moved the map, and it has come to rest. */
  onMove: (center: Position) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A map with a circle around its centre. It zooms to fit the circle whenever the radius changes. */
export function AreaMap({ center, radiusKm, onMove, style, testID }: AreaMapProps) {
  const map = useRef<MapView>(null);
  const [initialRegion] = useState(() => regionAround(center, radiusKm));
  const fittedRadius = useRef(radiusKm);
  // Both maps also report their first layout and our own zooms, and Apple's never sets `isGesture`.
  const wasTouched = useRef(false);

  const fitCircle = useEffectEvent(() => map.current?.animateToRegion(regionAround(center, radiusKm), 150));
  useEffect(() => {
    if (fittedRadius.current === radiusKm) return;
    fittedRadius.current = radiusKm;
    fitCircle();
  }, [radiusKm]);

  function noteTouch() {
    wasTouched.current = true;
  }

  function handleRest(region: MapRegion, { isGesture }: Details) {
    if (!(isGesture || wasTouched.current) || !hasMovedFrom(center, region)) return;
    onMove({ latitude: region.latitude, longitude: region.longitude });
  }

  return (
    <View testID={testID} style={style} onTouchStart={noteTouch}>
      <MapView
        ref={map}
        initialRegion={initialRegion}
        onPanDrag={noteTouch}
        onRegionChangeComplete={handleRest}
        pitchEnabled={false}
        rotateEnabled={false}
        toolbarEnabled={false}
        style={StyleSheet.absoluteFill}
      >
        <Circle
          center={center}
          radius={radiusKm * 1000}
          strokeWidth={2}
          strokeColor={AREA_COLORS.outline}
          fillColor={AREA_COLORS.fill}
        />
      </MapView>
      <MapCenterDot />
    </View>
  );
}
