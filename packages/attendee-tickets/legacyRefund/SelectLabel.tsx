/*
 * Lays out a picker's trigger as a hint above the current value, with a chevron at the right.
 */
import { Icon, icons, Text, VStack } from 'pellucine';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PAGE_MARGIN } from './RefundPage';

interface Props {
  hint: string;
  text: string;
  /** Nothing has been chosen yet. */
  isGrayedOut: boolean;
}

/** What a picker shows of its value. */
export function SelectLabel({ hint, text, isGrayedOut }: Props) {
  // The width is worked out from the window and follows its changes: 390 across, less a margin of
  // 15 at both sides, gives 360.
  const { width } = useWindowDimensions();
  return (
    <View style={[styles.label, { width: width - 2 * PAGE_MARGIN }]}>
      <VStack flex={1}>
        <Text size="xs">{hint}</Text>
        <Text size="sm" color={isGrayedOut ? '#696C71' : '#000000'}>
          {text}
        </Text>
      </VStack>
      <Icon as={icons.ChevronDownIcon} size={24} />
    </View>
  );
}

const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12, paddingVertical: 8 },
});
