/*
 * Offers the ticket types of the selected event in exchange for the original ticket. The inventory
 * is loaded for the order, event and attendee, the user picks one row, and Continue turns the pick
 * into the parameters of the review screen. The only state kept here is the chosen id; tickets and
 * rows are derived from the response on every render.
 */
import { useNavigation } from '@react-navigation/native';
import { useT } from 'attendee-common';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ChangesNavigation, ChangesRoutes, ChangesScreenProps } from '../ChangesRoutes';
import { OrderItemView } from '../choices/OrderItemView';
import { useEventInventory } from '../data/transfers/useEventInventory';
import { EventView } from '../screenKit/EventView';
import { ChangesSafeAreaView, ErrorScreen, LoadingScreen, NavigationButton } from '../screenKit/flowKit';
import { InvalidView } from '../screenKit/InvalidView';
import { ScreenContent } from '../screenKit/ScreenContent';
import { ScreenHeader } from '../screenKit/ScreenHeader';
import { Heading, Text } from '../screenKit/texts';
import {
  onNewItemConfirmed,
  onNewItemSelected,
  onNewItemsReceived,
  openedNewItemSelection,
} from '../telemetry/analytics';
import { useLoadingScreenTTI } from '../telemetry/traces';
import { isMoreExpensive, toItemMap, toOrderItemViews } from './inventory';
import { toReviewParams } from './toReviewParams';

export function NewIemSelection({ route }: ChangesScreenProps<'NewItemSelection'>) {
  return (
    <ChangesSafeAreaView>
      <ItemSelectionScreenView {...route.params} />
    </ChangesSafeAreaView>
  );
}

function ItemSelectionScreenView(change: ChangesRoutes['NewItemSelection']) {
  const { order, process, originalItems, selectedEvent, info } = change;
  // The first original item decides two things: its id is the attendee that the inventory is asked
  // for, and its currency is the one that the rows are priced in.
  const [{ id: attendee, gross }] = originalItems;
  const t = useT();
  const navigation = useNavigation<ChangesNavigation>();
  const { response, error, loading, retry } = useEventInventory({ order, event: selectedEvent.id, attendee });
  // Only the id is kept. The ticket is looked up anew in each render, so a new response brings its
  // current amounts, and a ticket that is gone from it disables Continue.
  const [chosenId, setChosenId] = useState<string>();

  // Holds the whole inventory, including reserved seating, which toOrderItemViews leaves out of
  // the rows.
  const tickets = response ? toItemMap(response) : {};
  const rows = Object.values(
    toOrderItemViews(Object.values(tickets), gross.currency, t('No additional cost')),
  );
  const chosen = chosenId === undefined ? undefined : tickets[chosenId];

  useEffect(() => openedNewItemSelection(process), [process]);
  // An error ends the measured loading as well, since the user then sees a screen that can be
  // used.
  useLoadingScreenTTI('NewItemSelection', response !== undefined || error !== null);
  // Runs once a response is there, so a count of zero means that nothing is on offer, not that
  // loading goes on.
  useEffect(() => {
    if (response) onNewItemsReceived(process, rows.length);
  }, [response, process, rows.length]);

  // Works like a radio button: pressing the chosen row again keeps it chosen, though the press is
  // reported again.
  function choose(id: string) {
    const ticket = tickets[id];
    if (ticket) onNewItemSelected(process, isMoreExpensive(ticket));
    setChosenId(id);
  }

  function confirm() {
    // Covers both no choice and a chosen id that the inventory no longer contains.
    if (!chosen) return;
    onNewItemConfirmed(process, isMoreExpensive(chosen));
    // All texts and amounts of the review are worked out here, from the same ticket that the user
    // saw in the list.
    navigation.navigate('ReviewChanges', toReviewParams(change, chosen, t));
  }

  // The notice about missing ticket types needs a response, so it can't show up while loading. It
  // also appears when the inventory has nothing but reserved seating.
  return (
    <>
      <ScreenHeader title={t('Change event')} />
      <ScreenContent gap={12}>
        <EventView {...info} />
        <View style={styles.heading}>
          <Heading size="md">{t('Choose a ticket type')}</Heading>
          <Text size="sm">{t('There may be a change in price.')}</Text>
        </View>
        <LoadingScreen loading={loading} />
        <ErrorScreen error={error} onRetry={retry} />
        {rows.map(row => (
          <OrderItemView key={row.id} {...row} checked={row.id === chosenId} check={() => choose(row.id)} />
        ))}
        {response && rows.length === 0 && (
          <InvalidView
            title={t('There are no available ticket types')}
            message={t('There are no other tickets available for this event right now. ')}
          />
        )}
      </ScreenContent>
      <NavigationButton text={t('Continue')} enabled={chosen !== undefined} onPressed={confirm} />
    </>
  );
}

const styles = StyleSheet.create({ heading: { paddingTop: 12, paddingBottom: 4 } });
