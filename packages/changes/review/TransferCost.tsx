/*
 * Lists what a change costs: the ticket type and name, a row for each cost, and the total. With no
 * costs, the heading, the dividers and the rows are left out, but the total stays.
 */
import { useT } from 'attendee-common';
import { useSemanticColors } from 'pellucine/palette';
import { StyleSheet, View } from 'react-native';
import { Divider } from '../screenKit/flowKit';
import { Heading, Text } from '../screenKit/texts';
import type { TransferCostSummary } from './TransferCostSummary';

export function TransferCost({ admissionType, name, costs, total }: TransferCostSummary) {
  const t = useT();
  const { core } = useSemanticColors();
  // Entries keep the order in which the keys were added, which becomes the order of the rows.
  const rows = Object.entries(costs);
  // "tax" has no label here and gets the fallback "Taxes", as any unknown key would. Costs with
  // `price_difference` and `tax` give the rows "Additional cost" and "Taxes".
  const labels: Record<string, string> = {
    price_difference: t('Additional cost'),
    fees: t('Fees'),
    shipping: t('Shipping'),
  };
  return (
    <View style={styles.table}>
      {rows.length > 0 && <Heading size="md">{t('Additional costs')}</Heading>}
      <View>
        <Text>{admissionType}</Text>
        <Text size="sm" color={core.foreground.tertiary}>
          {name}
        </Text>
      </View>
      {rows.length > 0 && (
        <>
          <Divider />
          {rows.map(([key, { display }]) => (
            <CostLine key={key} label={labels[key] ?? t('Taxes')} amount={display} />
          ))}
          <Divider />
        </>
      )}
      <CostLine bold label={t('Total')} amount={total} />
    </View>
  );
}

/**
 * `accessible` makes a screen reader read label and amount as one element. Only the label shrinks,
 * so a long one wraps and leaves the amount whole.
 */
function CostLine({ label, amount, bold }: { label: string; amount: string; bold?: boolean }) {
  return (
    <View accessible style={styles.line}>
      <Text bold={bold} flexShrink={1}>
        {label}
      </Text>
      <Text bold={bold}>{amount}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  table: { gap: 12 },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
});
