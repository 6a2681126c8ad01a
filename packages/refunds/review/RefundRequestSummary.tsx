/*
 * Sums up the chosen tickets in one of two forms, picked by `displaySummary`: with amounts of
 * money, or with numbers of tickets alone. Both go through `types`, which is grouped by ticket
 * class, and print their lines with Row. The amounts arrive as finished texts, so nothing here
 * calculates with money; only tickets are added up.
 */
import { useT } from 'attendee-common';
import { StyleSheet, View } from 'react-native';
import type { RefundInfo } from '../refundRecords';
import { Divider } from '../screenKit/flowKit';
import { Text } from '../screenKit/Text';

export const RefundRequestSummary = ({
  displaySummary,
  refund,
}: {
  displaySummary: boolean;
  refund: RefundInfo;
}) => (displaySummary ? <AmountRefundSummary {...refund} /> : <TicketRefundSummary {...refund} />);

/**
 * The `total` inside the loop is that of one ticket class. The total of the whole refund is
 * deliberately not taken from the props, as the last row shows the subtotal.
 */
function AmountRefundSummary({ types, fee, subtotal }: RefundInfo) {
  const t = useT();
  return (
    <View style={styles.summary}>
      {Object.entries(types).map(([id, { number, name, total }]) => (
        <Row key={id} label={`${number}x ${name}`} value={total} />
      ))}
      <Divider />
      <Row label={t('Subtotal')} value={subtotal} />
      <Row label={t('Fees')} value={fee} />
      <Text size={12} secondary>
        {t('Quorvia fees are refundable in some cases')}
      </Text>
      <Divider />
      {/* Fees are not always refunded, so the total promises none. */}
      <Row label={t('Refund total')} value={subtotal} weight="bold" />
    </View>
  );
}

function TicketRefundSummary({ types }: RefundInfo) {
  const t = useT();
  // Adds up the tickets over all classes: 2 of one and 1 of another give 3, worded as "3x
  // Tickets", while a sum of 1 gives "1x Ticket". Without any class the sum is 0.
  const count = Object.values(types).reduce((sum, { number }) => sum + number, 0);
  return (
    <View style={styles.summary}>
      {Object.entries(types).map(([id, { number, name }]) => (
        <Row key={id} label={`${number}x ${name}`} />
      ))}
      <Divider />
      <Row
        label={t('Refund total')}
        value={t('{count, plural, one {{count}x Ticket} other {{count}x Tickets}}', { count })}
        weight="bold"
      />
    </View>
  );
}

/**
 * Screen readers get the row as one element, "label, value". Without a value, or with an empty one
 * such as the fee where there is none, they hear the label alone, with no trailing comma.
 */
const Row = ({ label, value, weight }: { label: string; value?: string; weight?: 'bold' }) => (
  <View accessible accessibilityLabel={value ? `${label}, ${value}` : label} style={styles.row}>
    <Text weight={weight} style={styles.label}>
      {label}
    </Text>
    <Text weight={weight}>{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  summary: { gap: 8 },
  row: { flexDirection: 'row', gap: 12 },
  label: { flex: 1 },
});
