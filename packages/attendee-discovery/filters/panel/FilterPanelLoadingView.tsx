/*
 * Draws placeholder bars in the shape of the panel's sections, one title and three options for
 * each, placed by arithmetic on fixed heights so that nothing has to be measured.
 */
import { color, LoadingArea } from 'attendee-common';
import { Loading } from 'pellucine';
import { Fragment } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';

const SECTIONS = [0, 1, 2, 3, 4];
/**
 * Options start 60, 100 and 140 below a section's top. The last one ends at 160, which leaves a
 * gap of 20 before the next section, and five sections make 900.
 */
const SECTION_HEIGHT = 180;
/**
 * These also serve as React keys, so they must differ from each other.
 */
const OPTION_WIDTHS = ['60%', '70%', '80%'];

export function FilterPanelLoadingView({ testID = 'filter-panel-loading-state' }: { testID?: string }) {
  // The 32 taken off is the area's margin of 16 on both sides: a window of 390 gives 358.
  const { width } = useWindowDimensions();
  return (
    <LoadingArea>
      <Loading.ContentLoader
        testID={testID}
        width={width - 32}
        height={SECTIONS.length * SECTION_HEIGHT}
        backgroundColor={color.background.sunken}
        style={styles.area}
      >
        {SECTIONS.map(section => (
          <Fragment key={section}>
            <Loading.Rect
              testID={`filter-skeleton-title-${section}`}
              y={section * SECTION_HEIGHT}
              width="40%"
              height={24}
              rx={4}
            />
            {OPTION_WIDTHS.map((optionWidth, option) => (
              <Loading.Rect
                key={optionWidth}
                testID={`filter-skeleton-option-${section}-${option}`}
                y={section * SECTION_HEIGHT + 60 + option * 40}
                width={optionWidth}
                height={20}
                rx={10}
              />
            ))}
          </Fragment>
        ))}
      </Loading.ContentLoader>
    </LoadingArea>
  );
}

const styles = StyleSheet.create({
  area: { alignSelf: 'center', marginVertical: 20, marginHorizontal: 16 },
});
