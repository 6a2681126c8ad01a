import { useSelectionAnimation } from 'attendee-common';
import { icons } from 'pellucine';
import { useSemanticColors } from 'pellucine/palette';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { Check } from '../screenKit/flowKit';
import { Text } from '../screenKit/Text';
import type { OrderItemRow } from './toOrderItemViews';

interface Props extends OrderItemRow {
  checked: boolean;
  check: () => void;
}

const ICONS = {
  addon: icons.custom.SignalDiscount,
  ticket: icons.custom.EventTicket,
  unknown: icons.custom.SymbolHelp,
};

export function OrderItemView({ icon, designation, attendee, cost, checked, check }: Props) {
  const { core } = useSemanticColors();
  const { opacity, borderColor } = useSelectionAnimation(checked);
  const Icon = ICONS[icon];
  return (
    <Pressable accessibilityRole="checkbox" aria-checked={checked} onPress={check}>
      <Animated.View style={[styles.card, { borderColor, backgroundColor: core.background.raised }]}>
        {Icon && <Icon width={24} height={24} color={core.foreground.base} />}
        <View style={styles.texts}>
          <Text size={16} weight="semibold" isOneLine>
            {designation}
          </Text>
          {attendee ? (
            <Text secondary isOneLine>
              {attendee}
            </Text>
          ) : null}
          <Text isOneLine>{cost}</Text>
        </View>
        <Check opacity={opacity} />
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16, borderWidth: 1, borderRadius: 8 },
  texts: { flex: 1 },
});
