/*
 * Lets the user pick another event for a ticket and hands it to the ticket type screen. The filter
 * bar in the list's header sets the query, `useEventSearch` returns the matching events, and these
 * become rows of which one can be checked. Only the id of the checked row is kept as state; the
 * event is looked up again on confirming. Loading, failure and an empty result appear in the
 * list's footer, so rows already loaded stay visible above them.
 */
import { useNavigation } from '@react-navigation/native';
import { FlashList, NothingFound, useT } from 'attendee-common';
import { useSemanticColors } from 'pellucine/palette';
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ChangesNavigation, ChangesRoutes, ChangesScreenProps } from '../ChangesRoutes';
import { OrderItemView } from '../choices/OrderItemView';
import { isTransferNotEnabled } from '../data/transfers/failures';
import { fromEventStartDate } from '../formatting/dateTexts';
import { EventView } from '../screenKit/EventView';
import {
  ChangesSafeAreaView,
  Divider,
  ErrorScreen,
  LoadingScreen,
  NavigationButton,
  Spacer,
} from '../screenKit/flowKit';
import { ticketInfo } from '../screenKit/headerInfo';
import { NoChangesNotice } from '../screenKit/NoChangesNotice';
import { ScreenHeader, ScreenTitle } from '../screenKit/ScreenHeader';
import { useIsShortScreen } from '../screenKit/useIsShortScreen';
import { onEventConfirmed, onEventSelected, openedNewEventSelection } from '../telemetry/analytics';
import { useRegisterScreenTTI } from '../telemetry/traces';
import { EventFilterBar } from './filters/EventFilterBar';
import { fromEventResponse } from './fromEventResponse';
import { useEventSearch } from './useEventSearch';

export function EventSelection({ route }: ChangesScreenProps<'NewEventSelection'>) {
  return (
    <ChangesSafeAreaView>
      <EventSelectionScreenView {...route.params} />
    </ChangesSafeAreaView>
  );
}

function EventSelectionScreenView(props: ChangesRoutes['NewEventSelection']) {
  const { order, process, originalEvent, originalItems, info } = props;
  // Only the first item is moved: its id selects the events on offer, and it alone goes on to the
  // next screen.
  const [originalItem] = originalItems;
  const t = useT();
  const navigation = useNavigation<ChangesNavigation>();

  useEffect(() => openedNewEventSelection(process), [process]);
  useRegisterScreenTTI('EventSelection');

  const { events, loading, error, end, setQuery, loadNextPage, refetch } = useEventSearch(
    order,
    originalItem.id,
  );
  // `events` is undefined until the first response, which gives an empty list.
  const rows = fromEventResponse(events ?? []);
  const [chosenId, setChosenId] = useState<string>();
  // A new query's events may lack the chosen one.
  if (chosenId !== undefined && !rows.some(row => row.id === chosenId)) setChosenId(undefined);

  function choose(id: string) {
    onEventSelected();
    setChosenId(id);
  }

  // Looks the choice up among the raw events, because the next screen needs the id in the
  // service's own form. Row ids are texts, so an `event_id` of 903 is compared as "903", but 903
  // is what is passed on.
  function confirm() {
    const event = events?.find(({ event_id }) => String(event_id) === chosenId);
    // Also covers a press for which no event is at hand, so the flow never goes on without one.
    if (!event) return;
    onEventConfirmed();
    navigation.navigate('NewItemSelection', {
      order,
      process,
      originalEvent,
      selectedEvent: {
        id: event.event_id,
        name: event.event_name,
        start: { local: fromEventStartDate(event.start_date) },
        online: false,
      },
      originalItems: [originalItem],
      info: ticketInfo(order, originalEvent, originalItem),
    });
  }

  // At large type the title and the event would leave the list no room beside the keyboard.
  const isHeaderScrolled = useWindowDimensions().fontScale > 1;
  const isShort = useIsShortScreen();
  const title = t('Change event');
  const originalEventView = (
    <View style={[styles.event, isHeaderScrolled ? styles.scrolledEvent : styles.fixedEvent]}>
      {isHeaderScrolled && <ScreenTitle>{title}</ScreenTitle>}
      <EventView {...info} />
      <Divider />
    </View>
  );

  // The original event is rendered in exactly one of two places. At normal type it stands fixed
  // above the list, with the title in the header. At a font scale above 1 it moves into the list's
  // header with the title inside it, so the screen header gets none.
  return (
    <>
      <ScreenHeader title={isHeaderScrolled ? undefined : title} />
      {!isHeaderScrolled && originalEventView}
      <FlashList
        testID="events"
        data={rows}
        keyExtractor={row => row.id}
        renderItem={({ item }) => (
          // The key keeps a recycled row from fading out another event's selection.
          <OrderItemView
            key={item.id}
            {...item}
            checked={item.id === chosenId}
            check={() => choose(item.id)}
          />
        )}
        ItemSeparatorComponent={RowGap}
        ListHeaderComponent={
          <>
            {isHeaderScrolled && originalEventView}
            <EventFilterBar order={order} attendee={originalItem.id} update={setQuery} />
          </>
        }
        ListFooterComponent={
          <ListFooter loading={loading} error={error} isEmpty={end && rows.length === 0} onRetry={refetch} />
        }
        onEndReached={loadNextPage}
        onEndReachedThreshold={0.9}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={[styles.list, isShort && styles.shortList]}
      />
      <NavigationButton text={t('Continue')} enabled={chosenId !== undefined} onPressed={confirm} />
    </>
  );
}

/**
 * Defined outside the component so that its identity stays the same; a new function on each render
 * would make React mount the gaps anew.
 */
const RowGap = () => <Spacer />;

interface ListFooterProps {
  loading: boolean;
  error: unknown;
  /**
   * True only once no further page is to come and no row is left, so a page of nothing but
   * sold-out events doesn't count as an empty result while more can follow.
   */
  isEmpty: boolean;
  onRetry: () => void;
}

/**
 * The order of the checks matters. Loading hides everything else, a ticket that can't be moved
 * gets a notice without Retry, and other errors offer Retry. Emptiness comes last, because after a
 * failure a missing row says nothing about the search.
 */
function ListFooter({ loading, error, isEmpty, onRetry }: ListFooterProps) {
  const t = useT();
  const { core } = useSemanticColors();
  if (loading) return <LoadingScreen loading />;
  if (isTransferNotEnabled(error)) {
    return (
      <View style={styles.notice}>
        <NoChangesNotice process="date" />
      </View>
    );
  }
  if (error) return <ErrorScreen error={error} onRetry={onRetry} />;
  if (!isEmpty) return null;
  return <NothingFound text={t("We couldn't find another event or time.")} color={core.foreground.base} />;
}

/**
 * The list pads its content by 16 on all sides, so the event needs its own side padding only when
 * it stands outside the list.
 */
const styles = StyleSheet.create({
  event: { gap: 16 },
  fixedEvent: { paddingHorizontal: 16 },
  scrolledEvent: { paddingBottom: 16 },
  list: { padding: 16 },
  shortList: { paddingTop: 8 },
  notice: { paddingTop: 16 },
});
