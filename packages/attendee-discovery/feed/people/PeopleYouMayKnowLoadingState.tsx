/*
 * Draws grey placeholders in the places where the cards will appear, each with a circle for the
 * picture, two lines of text and a button. All of them share one drawing, so every shape is placed
 * by its distance from the left edge of the first card.
 */
import { color, LoadingArea } from 'attendee-common';
import { Loading } from 'pellucine';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { CARD_SLOT, CARD_STEP } from './cardSizes';
import { SectionDescription } from './SectionDescription';

export function PeopleYouMayKnowLoadingState({ count = 4 }: { count?: number }) {
  const cards = Array.from({ length: count }, (_, index) => index);
  return (
    <View testID="people-loading-state" style={styles.section}>
      <SectionDescription />
      <LoadingArea>
        <Loading.ContentLoader
          width={count * CARD_STEP}
          height={200}
          backgroundColor={color.eventSignal.coreBgLoContrast}
        >
          {cards.map(card => {
            // On a window 400 wide a slot is 160 and a step 172. Card 1 then starts at 172, its
            // bars run from 188 to 316, and its circle is centred at 252.
            const start = card * CARD_STEP;
            const bar = { x: start + CARD_SLOT * 0.1, width: CARD_SLOT * 0.8 };
            return (
              <Fragment key={card}>
                <Loading.Circle
                  testID={`person-skeleton-avatar-${card}`}
                  cx={start + CARD_SLOT / 2}
                  cy={34}
                  r={26}
                />
                <Loading.Rect testID={`person-skeleton-name-${card}`} {...bar} y={68} height={20} rx={4} />
                <Loading.Rect testID={`person-skeleton-mutual-${card}`} {...bar} y={92} height={20} rx={4} />
                <Loading.Rect
                  testID={`person-skeleton-button-${card}`}
                  {...bar}
                  y={132}
                  height={40}
                  rx={16}
                />
              </Fragment>
            );
          })}
        </Loading.ContentLoader>
      </LoadingArea>
    </View>
  );
}

/**
 * Ten placeholders at that width make a drawing of 1720, so whatever goes beyond the section is
 * cut off.
 */
const styles = StyleSheet.create({ section: { overflow: 'hidden' } });
