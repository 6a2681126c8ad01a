import { AreaMap, color, font, type Position, useT } from 'attendee-common';
import { Keyboard, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useMapPicker } from './MapPickerProvider';
import { Slider } from './Slider';

/** The map and the radius control of the nearest `MapPickerProvider`, where their choice can be applied. */
export function PickerMap() {
  const t = useT();
  const { isEnabled, center, setCenter, radius, setRadius, radiusInKm, radiusLabel, minRadius, maxRadius } =
    useMapPicker();
  const { height } = useWindowDimensions();
  const title = t('Distance', { _comment: 'Search radius around the centre of the map' });

  function handleMove(position: Position) {
    setCenter(position);
    uncoverApplyButton();
  }

  if (!isEnabled) return null;
  return (
    <View style={styles.picker}>
      <AreaMap
        testID="location-map"
        center={center}
        radiusKm={radiusInKm}
        onMove={handleMove}
        style={[styles.map, { height: height / 4 }]}
      />
      <View aria-hidden style={styles.labels}>
        <Text style={[styles.label, styles.title]}>{title}</Text>
        <Text style={styles.label}>{radiusLabel}</Text>
      </View>
      <Slider
        label={title}
        value={radius}
        valueText={radiusLabel}
        min={minRadius}
        max={maxRadius}
        onChange={setRadius}
        onRelease={uncoverApplyButton}
      />
    </View>
  );
}

/** The location field opens the keyboard. Call it only after a drag: the list moves as the keyboard closes. */
const uncoverApplyButton = () => Keyboard.dismiss();

const styles = StyleSheet.create({
  picker: { marginTop: 16 },
  // The slider is to be in sight below it.
  map: { maxHeight: 240, borderRadius: 12, overflow: 'hidden' },
  labels: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 16 },
  label: { fontFamily: font.family.regular, fontSize: 15, color: color.text.corefgBase },
  title: { fontFamily: font.family.bold },
});
