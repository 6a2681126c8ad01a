/*
 * Fills a `ChoiceCard` with an icon, a heading and one or two lines of text. The row keeps no
 * state: a press hands the wanted value to `check`, and the row looks different only once the
 * parent renders it with a new `checked`.
 */
import { Icon, icons } from 'pellucine';
import { useSemanticColors } from 'pellucine/palette';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Heading, Text } from '../screenKit/texts';
import { ChoiceCard } from './ChoiceCard';

/** A ticket, a ticket type or an event as a row of a list. */
export interface OrderItemViewProps {
  id: string;
  icon: keyof typeof ICONS;
  designation: string;
  attendee?: string;
  /** The last line; for an event it holds the start. */
  cost: string;
}

interface Props extends OrderItemViewProps, Omit<ViewProps, 'id' | 'children'> {
  allowsMultiChoice?: boolean;
  checked: boolean;
  /**
   * Receives the opposite of `checked`: pressing a selected row calls `check(false)`, even when it
   * shows a radio button. The parent decides whether a single choice can be cleared that way.
   */
  check: (checked: boolean) => void;
}

export function OrderItemView({ id, icon, designation, attendee, cost, checked, check, ...props }: Props) {
  const { core } = useSemanticColors();
  return (
    <ChoiceCard testID={id} selected={checked} onPress={() => check(!checked)} {...props}>
      <Icon as={ICONS[icon]} size="lg" color={core.foreground.base} alignSelf="flex-start" />
      <View style={styles.lines}>
        <Heading size="sm" isTruncated>
          {designation}
        </Heading>
        {attendee ? (
          <Text testID="attendee" size="sm" isTruncated>
            {attendee}
          </Text>
        ) : null}
        <Text size="sm" isTruncated>
          {cost}
        </Text>
      </View>
    </ChoiceCard>
  );
}

const ICONS = {
  addon: icons.custom.SignalDiscount,
  ticket: icons.custom.EventTicket,
  unknown: icons.custom.SymbolHelp,
  none: undefined,
};

/**
 * `flex: 1` gives the texts the width left between icon and mark, so a long name is truncated
 * instead of pushing the mark out.
 */
const styles = StyleSheet.create({ lines: { flex: 1, gap: 2 } });
