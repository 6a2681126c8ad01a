/*
 * Applies the area picked on the map to the search and then closes the list. The centre and radius
 * come from the map picker as a draft; a press copies them into the shared location state, after
 * looking up a name for the centre where one is needed. The radius, the report and the closing
 * wait for that lookup, so a centre without a name or an aborted choice leaves the search as it
 * was.
 */
import {
  AnalyticsAction,
  AnalyticsArea,
  AnalyticsCategory,
  AnalyticsObject,
  AnalyticsScreen,
  color,
  ExperimentsClient,
  font,
  PlaceNotFound,
  type Position,
  useStableCallback,
  useT,
} from 'attendee-common';
import { useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { getCoordsAndLocationName } from '../../data/places/getCoordsAndLocationName';
import { SCRIPT_SIDE_MARKER } from '../../telemetry/analytics';
import { beginLocationChoice } from '../beginLocationChoice';
import { useLocation } from '../LocationProvider';
import { isGpsLocation } from '../model/isGpsLocation';
import { useMapPicker } from './MapPickerProvider';

/** Makes the map's centre and radius the area of the search. */
export function ApplyButton({ onChangeLocation }: { onChangeLocation: () => void }) {
  const t = useT();
  const { width } = useWindowDimensions();
  const { location, setLocation, setCustomRadius } = useLocation();
  const { isEnabled, center, radiusInKm, hasMoved, hasChangedLocation, isValid } = useMapPicker();
  const [isApplying, setIsApplying] = useState(false);
  // The centre whose lookup found no name. It is compared by identity, so the message goes as soon
  // as the map sets another centre.
  const [unnamedCenter, setUnnamedCenter] = useState<Position>();
  const close = useStableCallback(onChangeLocation);

  async function apply() {
    const signal = beginLocationChoice({ keepsListOpen: true });
    // An aborted `apply` returns without resetting the flag. Without this listener the button
    // would stay disabled after, say, the user types on during the lookup.
    signal.addEventListener('abort', () => setIsApplying(false));
    // Only a GPS place is searched by point and radius, so any other is looked up even if the map wasn't moved.
    if (!isGpsLocation(location) || hasMoved) {
      setIsApplying(true);
      setUnnamedCenter(undefined);
      const place = await getCoordsAndLocationName(center, signal);
      // Has to come before the first write after the wait, or a late answer would overwrite a
      // newer choice.
      if (signal.aborted) return;
      setIsApplying(false);
      if (!place) return setUnnamedCenter(center);
      // The flag tells this point from the device's own position, as both are GPS places.
      setLocation({ ...place, isMapPoint: true });
    }
    // For a GPS place on an unmoved map this is the only change, and it needs no lookup.
    setCustomRadius(radiusInKm);
    logMapLocationSaved();
    close();
  }

  if (!isEnabled) return null;
  if (!hasChangedLocation || !isValid) return <View style={styles.place} />;
  return (
    <View style={[styles.footer, { width: width - 32 }]}>
      {unnamedCenter === center && <PlaceNotFound />}
      <Pressable
        testID="apply-custom-location"
        accessibilityRole="button"
        aria-busy={isApplying}
        disabled={isApplying}
        onPress={apply}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      >
        {isApplying && <ActivityIndicator color={color.text.white} />}
        <Text style={styles.title}>{t('Apply')}</Text>
      </Pressable>
    </View>
  );
}

/**
 * Not awaited by `apply`, and a failure is only logged, so reporting can neither delay nor prevent
 * the closing of the list.
 */
function logMapLocationSaved() {
  ExperimentsClient.logEvent(
    AnalyticsCategory.ALL,
    AnalyticsArea.ALL,
    AnalyticsAction.SAVE,
    AnalyticsObject.MAP_LOCATION,
    { ...SCRIPT_SIDE_MARKER, Screen: AnalyticsScreen.SEARCH },
  ).catch(error => console.error('Error logging event', error));
}

const styles = StyleSheet.create({
  // Without it, the button would come up under the finger that moves the slider. A list that is too low goes first.
  place: { height: 72, flexShrink: 1000 },
  footer: { maxWidth: '100%', alignSelf: 'center', paddingVertical: 12 },
  button: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 999,
    backgroundColor: color.background.fgBase,
  },
  pressed: { opacity: 0.8 },
  title: { fontFamily: font.family.bold, fontSize: 16, color: color.text.white },
});
