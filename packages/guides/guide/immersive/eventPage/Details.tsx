/*
 * Shows an event's name, summary and price in white, with the growth of the text under large
 * system fonts capped by MAX_PAGE_TEXT_SCALE.
 */
import { useLineLimit } from 'attendee-common';
import { Text, VStack } from 'pellucine';
import { View } from 'react-native';
import { Colors } from '../../../styles/Colors';
import { fonts } from '../../../styles/themeTokens';
import { fontSize, lineHeight, MAX_PAGE_TEXT_SCALE } from '../../../styles/typography';
import type { EventPageTestIds } from '../GuideImmersiveViewTestId';

interface Props {
  testIds: EventPageTestIds;
  name: string;
  /**
   * Joined with bullets into one text: the parts Friday and Club show as Friday • Club.
   */
  infoSummary: readonly string[];
  price: string;
}

export function Details({ testIds, name, infoSummary, price }: Props) {
  const text = { color: Colors.Text.White, maxFontSizeMultiplier: MAX_PAGE_TEXT_SCALE };
  const line = { ...text, fontSize: fontSize.md, lineHeight: lineHeight.md };
  // The name is cut after four lines. useLineLimit is a hook called inside this markup, so the
  // summary must not be rendered conditionally.
  return (
    <VStack space="sm">
      <Text
        {...text}
        testID={testIds.Name}
        numberOfLines={4}
        fontFamily={fonts.medium}
        fontSize={fontSize.lg}
        lineHeight={lineHeight.lg}
      >
        {name}
      </Text>
      <View testID={testIds.Info}>
        <Text {...line} numberOfLines={useLineLimit(1)}>
          {infoSummary.join(' • ')}
        </Text>
        <Text {...line} fontFamily={fonts.medium}>
          {price}
        </Text>
      </View>
    </VStack>
  );
}
