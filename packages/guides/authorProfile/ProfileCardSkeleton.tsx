/*
 * Draws the placeholder for an author profile that is still loading: a working back button above a
 * card with a circle, text bars and two pills. Horizontal positions are worked out on each render
 * from the width passed in. Vertical ones are constants at the bottom that build on one another,
 * so a change to one row moves those beneath it.
 */
import { color, LoadingArea } from 'attendee-common';
import { Loading } from 'pellucine';
import { StyleSheet, View } from 'react-native';
import { Sizes } from '../styles/Sizes';
import { Spacing } from '../styles/Spacing';
import { BackControl } from './BackControl';
import { ProfileScreenTestId } from './ProfileScreenTestId';

interface Props {
  width: number;
  height: number;
  onBack: () => void;
}

export function ProfileCardSkeleton({ width, height, onBack }: Props) {
  const nameWidth = width - TEXT_LEFT;
  // Each column gives up one sm while the gap between them is one lg, so the second column ends
  // exactly at the right edge only as long as lg is twice sm. The pills below follow the same
  // arithmetic.
  const columnWidth = nameWidth / 2 - Spacing.sm;
  const secondColumn = TEXT_LEFT + columnWidth + Spacing.lg;
  const pillWidth = width / 2 - Spacing.sm;
  return (
    <>
      <BackControl onBack={onBack} />
      <View testID={ProfileScreenTestId.Skeleton.Card} style={styles.card}>
        <LoadingArea>
          <Loading.ContentLoader
            width={width}
            height={height}
            backgroundColor={color.background.skeleton}
            foregroundColor={color.background.bgBase}
          >
            <Loading.Circle x={44} y={44} r={44} />
            <Loading.Rect {...LINE} x={TEXT_LEFT} y={0} width={nameWidth} height={26} />
            <Loading.Rect {...LINE} x={TEXT_LEFT} y={FIRST_ROW} width={columnWidth} />
            <Loading.Rect {...LINE} x={TEXT_LEFT} y={SECOND_ROW} width={columnWidth / 2} />
            <Loading.Rect {...LINE} x={secondColumn} y={FIRST_ROW} width={columnWidth} />
            <Loading.Rect {...LINE} x={secondColumn} y={SECOND_ROW} width={columnWidth / 2} />
            <Loading.Rect {...PILL} x={0} width={pillWidth} />
            <Loading.Rect {...PILL} x={pillWidth + Spacing.lg} width={pillWidth} />
          </Loading.ContentLoader>
        </LoadingArea>
      </View>
    </>
  );
}

/**
 * 88 is the diameter of the circle, whose radius is 44; change them together.
 */
const TEXT_LEFT = 88 + Spacing.lg;
const FIRST_ROW = 26 + Spacing.lg;
const SECOND_ROW = FIRST_ROW + 18 + Spacing.sm;
/**
 * Spread before the other props, so the name bar can replace this height with its own 26.
 */
const LINE = { height: 18, rx: Sizes.radius.sm, ry: Sizes.radius.sm };
/**
 * The pills end at 84 plus lg, sm and xxl, which the height given by the caller has to cover.
 */
const PILL = { y: SECOND_ROW + Spacing.xxl, height: 40, rx: Sizes.radius.xxl, ry: Sizes.radius.xxl };

const styles = StyleSheet.create({ card: { paddingHorizontal: Spacing.lg, paddingTop: Spacing.sm } });
