import { useGoBackOrClose, useT } from 'attendee-common';
import { useEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import type { RefundScreenProps } from '../RefundRoutes';
import { NavigationBar, NavigationButton, RefundSafeAreaView } from '../screenKit/flowKit';
import { OrderHeader } from '../screenKit/OrderHeader';
import { SectionHeading } from '../screenKit/SectionHeading';
import { screenContent } from '../screenKit/screenContent';
import { Text } from '../screenKit/Text';
import { onItemContinue, onItemSelected, openedItemSelection } from '../telemetry/analytics';
import { useRegisterScreenTTI } from '../telemetry/traces';
import { OrderItemView } from './OrderItemView';
import { toOrderItemViews } from './toOrderItemViews';
import { toRefundInfo } from './toRefundInfo';

export function ItemSelection({ route: { params }, navigation }: RefundScreenProps<'ItemSelection'>) {
  const t = useT();
  const [selected, setSelected] = useState<string[]>([]);
  useRegisterScreenTTI('ItemSelection');
  useEffect(() => openedItemSelection(), []);

  const rows = Object.values(toOrderItemViews(params.items));
  // An order takes one request only, so this includes the items without a row.
  const allIds = [...new Set(params.items.map(({ id }) => id))];
  const isAllSelected = selected.length === allIds.length;

  function toggle(id: string) {
    onItemSelected(rows.length);
    setSelected(ids => {
      if (!ids.includes(id)) return [...ids, id];
      const others = ids.filter(other => other !== id);
      // With no row ticked, nobody would expect that a donation is still selected.
      return rows.some(row => others.includes(row.id)) ? others : [];
    });
  }

  function proceed() {
    onItemContinue(rows.length, 1);
    navigation.navigate('ReasonSelection', {
      ...params,
      refund: toRefundInfo(params.items, new Set(selected)),
      selected: selected.map(attendeeId => ({ attendeeId })),
    });
  }

  return (
    <RefundSafeAreaView>
      <NavigationBar navigateTo={useGoBackOrClose()} />
      <ScrollView contentContainerStyle={screenContent}>
        <OrderHeader event={params.event} />
        <View style={styles.heading}>
          <SectionHeading title={t('Select items for refund')} />
          <Pressable
            accessibilityRole="button"
            hitSlop={12}
            onPress={() => setSelected(isAllSelected ? [] : allIds)}
            style={({ pressed }) => pressed && styles.pressed}
          >
            <Text weight="semibold">
              {isAllSelected ? t('Unselect all ({count})', { count: selected.length }) : t('Select all')}
            </Text>
          </Pressable>
        </View>
        <View style={styles.rows}>
          {rows.map(row => (
            <OrderItemView
              key={row.id}
              {...row}
              checked={selected.includes(row.id)}
              check={() => toggle(row.id)}
            />
          ))}
        </View>
      </ScrollView>
      <NavigationButton text={t('Continue')} enabled={selected.length > 0} onPressed={proceed} />
    </RefundSafeAreaView>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  pressed: { opacity: 0.5 },
  rows: { gap: 12 },
});
