/*
 * Loads an order and lets the user pick what to change in it. The only state kept here is the list
 * of selected ids; the rows and the selected items are derived from the loaded order on every
 * render. Continue then forks: a date change goes on to choosing another event, while a ticket
 * change keeps the event and goes straight to its ticket types. Analytics run beside this flow, on
 * opening, loading, selecting and confirming.
 */
import { useNavigation } from '@react-navigation/native';
import { useFeatureFlag, useT } from 'attendee-common';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { isADateChange } from '../ChangeProcess';
import type { ChangesNavigation, ChangesRoutes, ChangesScreenProps } from '../ChangesRoutes';
import { OrderItemView, type OrderItemViewProps } from '../choices/OrderItemView';
import type { ChangesItem } from '../data/order/ChangesOrder';
import { toItemMap } from '../data/order/toOrder';
import { useOrderDetails } from '../data/order/useOrderDetails';
import { ChangesSafeAreaView, ErrorScreen, LoadingScreen, NavigationButton } from '../screenKit/flowKit';
import { eventInfo, ticketInfo } from '../screenKit/headerInfo';
import { NoChangesNotice } from '../screenKit/NoChangesNotice';
import { ScreenContent } from '../screenKit/ScreenContent';
import { ScreenHeader } from '../screenKit/ScreenHeader';
import { Heading, Text } from '../screenKit/texts';
import {
  onItemConfirmed,
  onItemSelected,
  onOrderReceived,
  openedItemSelection,
} from '../telemetry/analytics';
import { useLoadingScreenTTI } from '../telemetry/traces';

export function ItemSelection({ route }: ChangesScreenProps<'ItemSelection'>) {
  // The key remounts the view for another order, so that no selection is carried over.
  return (
    <ChangesSafeAreaView>
      <ItemSelectionScreenView key={route.params.order} {...route.params} />
    </ChangesSafeAreaView>
  );
}

function ItemSelectionScreenView({ order: orderId, process }: ChangesRoutes['ItemSelection']) {
  const t = useT();
  const navigation = useNavigation<ChangesNavigation>();
  const { order, error, loading, retry } = useOrderDetails(orderId);
  const allowsMultiChoice = useOrderLevelChanges();
  const [selectedIds, setSelectedIds] = useState<string[]>([]);

  // This map holds all items of the order, while the rows hold just those that can be changed.
  const items = toItemMap(order?.items ?? []);
  // Going through an object affects the order: ids that are small whole numbers come first,
  // ascending, and the others follow as the order lists them.
  const rows = Object.values(toOrderItemViews(order?.items ?? []));
  // Ids that the order doesn't contain drop out here, for instance while it isn't loaded.
  // firstItem is undefined when nothing is left, which disables Continue.
  const [firstItem, ...otherItems] = selectedIds.flatMap(id => items[id] ?? []);

  useEffect(() => openedItemSelection(process), [process]);
  // Loading counts as finished with an error too, not just with an order.
  useLoadingScreenTTI('OriginalItemSelection', order !== null || error !== null);
  // Waits for the order, so that an empty list before loading isn't reported as zero rows. An
  // order without changeable tickets does report zero.
  useEffect(() => {
    if (order) onOrderReceived(process, rows.length);
  }, [order, process, rows.length]);

  // With multiple choice, the id is first removed and then added at the end, so it can't occur
  // twice: checking "b" after "a" gives ["a", "b"], and unchecking "a" leaves ["b"]. With single
  // choice the others are dropped, so checking "b" after "a" gives ["b"].
  function setSelected(id: string, isSelected: boolean) {
    onItemSelected(process, rows.length);
    // The updater form builds on the latest list, even when two taps arrive before a render.
    setSelectedIds(ids => {
      const others = allowsMultiChoice ? ids.filter(other => other !== id) : [];
      return isSelected ? [...others, id] : others;
    });
  }

  function confirm() {
    // The button is already disabled in this case; the check also narrows both types for the code
    // below.
    if (!order || !firstItem) return;
    onItemConfirmed(process, rows.length, 1);
    const { event } = order;
    // Naming the first item separately shows the compiler that originalItems isn't empty. Later
    // steps read its first entry without a check.
    const change: Omit<ChangesRoutes['NewEventSelection'], 'info'> = {
      order: orderId,
      process,
      originalEvent: event,
      originalItems: [firstItem, ...otherItems],
    };
    // A date change passes no selectedEvent, since the user has yet to choose it. A ticket change
    // passes the original event as the selected one.
    if (isADateChange(process)) {
      navigation.navigate('NewEventSelection', { ...change, info: eventInfo(orderId, event) });
    } else {
      const info = ticketInfo(orderId, event, firstItem);
      navigation.navigate('NewItemSelection', { ...change, selectedEvent: event, info });
    }
  }

  // The notice about missing changes requires a loaded order, so it doesn't appear during loading
  // or after a failed first load.
  return (
    <>
      <ScreenHeader title={t('Change event')} />
      <ScreenContent>
        <View>
          <Heading size="md" isTruncated>
            {t('Select a ticket to change')}
          </Heading>
          <Text size="sm" isTruncated>
            {t('You can only change one ticket at a time.')}
          </Text>
        </View>
        <LoadingScreen loading={loading} />
        <ErrorScreen error={error} onRetry={retry} />
        {rows.map(row => (
          <OrderItemView
            key={row.id}
            {...row}
            allowsMultiChoice={allowsMultiChoice}
            checked={selectedIds.includes(row.id)}
            check={isSelected => setSelected(row.id, isSelected)}
          />
        ))}
        {order && rows.length === 0 && <NoChangesNotice process={process} />}
      </ScreenContent>
      <NavigationButton text={t('Continue')} enabled={firstItem !== undefined} onPressed={confirm} />
    </>
  );
}

/** Whether several tickets of an order may be selected. */
const useOrderLevelChanges = () =>
  useFeatureFlag({ flagKey: 'enable_order_level_changes', defaultValue: false });

/** The tickets that can be changed, keyed by id. */
const toOrderItemViews = (items: ChangesItem[]): Record<string, OrderItemViewProps> =>
  Object.fromEntries(items.filter(isChangeable).map(item => [item.id, toOrderItemView(item)]));

/**
 * Leaves out tickets with a seat, free ones, and those whose type contains "donation" in upper or
 * lower case. A gross value of exactly 0 counts as free.
 */
const isChangeable = ({ seat, gross, type }: ChangesItem) =>
  !seat && gross.value > 0 && !type.toLowerCase().includes('donation');

const toOrderItemView = ({ id, name, attendee, seat, gross }: ChangesItem): OrderItemViewProps => ({
  id,
  icon: 'ticket',
  designation: name,
  attendee: seat ? `${attendee} · ${seat}` : attendee,
  cost: gross.display,
});
