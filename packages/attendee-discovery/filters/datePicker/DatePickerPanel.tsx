/*
 * Lets the user pick a date range and save it to the selection shared with the filter panel. A
 * press in the calendar goes to `pick`, and the fields and footer buttons then follow from
 * `pending`. Saving commits the range and returns to the filter panel, and so does the back button
 * without saving; the close button leaves the whole modal.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { color, PageTitle, RangeCalendar, readDate, USER_CURRENT_LOCALE, useToday } from 'attendee-common';
import { Divider, icons } from 'pellucine';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackFilterEvent } from '../analytics/filterEvents';
import { HeaderButton } from '../controls/HeaderButton';
import { PanelFooter } from '../controls/PanelFooter';
import { type FilterRoutes, isFlagSet } from '../FilterRoutes';
import { useCloseFilters } from '../useCloseFilters';
import { DateField } from './DateField';
import { useDatePickerPanelTranslations } from './useDatePickerPanelTranslations';
import { usePendingRange } from './usePendingRange';

export function DatePickerPanel({
  route,
  navigation,
}: NativeStackScreenProps<FilterRoutes, 'DatePickerPanel'>) {
  const isActiveSearch = isFlagSet(route.params?.isActiveSearch);
  const { actions, labels, accessibilityLabels, accessibilityHints } = useDatePickerPanelTranslations();
  // `pending` is what a save would store, `calendarRange` what the calendar draws. They can
  // differ: after an unsaved choice of December 17 to 20 the reopened calendar still marks those
  // days, while `pending` is empty.
  const { pending, calendarRange, pick, save, reset } = usePendingRange();
  // Follows the calendar day, so the start field's fallback and the first day on offer move on
  // when the user returns after midnight.
  const today = useToday();
  const closeFilters = useCloseFilters();
  // With December 17 to 20 the end field is active. Without an end, or with the 17th at both ends,
  // the start field is.
  const isEndActive = pending.end !== undefined && pending.end !== pending.start;

  // Not `goBack`: after a double press the second one would reach the root's stack and close the modal.
  function handleGoBack() {
    // `merge` keeps the params that the filter panel already has; without it, the undefined here
    // would replace them. Going to a named screen can be repeated without harm, as the second call
    // finds it on top already.
    navigation.popTo('FilterPanel', undefined, { merge: true });
  }

  function handleSaveDate() {
    // The event uses the dates that `save` returns. The button is disabled while `pending.end` is
    // missing, so there is an end whenever this runs.
    const { start, end } = save();
    trackFilterEvent(HEAP_EVENTS.CUSTOM_SAVE_DATE, isActiveSearch, {
      label: `startDate: ${start}, endDate: ${end}`,
    });
    handleGoBack();
  }

  function handleResetAll() {
    // Stays on the screen, so the user can pick again. The cleared dates apply even without a
    // save.
    reset();
    trackFilterEvent(HEAP_EVENTS.CUSTOM_DATE_RESET, isActiveSearch);
  }

  function handleCloseButton() {
    trackFilterEvent(HEAP_EVENTS.CUSTOM_BACK_TO_FILTERS, isActiveSearch);
    closeFilters();
  }

  // Today stands in for a missing start in the field only. The reset button tests `pending.start`
  // itself, so it stays disabled while the fallback shows. A missing end has no fallback and
  // leaves its field empty.
  return (
    <SafeAreaView edges={['top']} style={styles.screen}>
      <View style={styles.header}>
        <HeaderButton
          icon={icons.custom.ArrowChevronLeftLarge}
          iconSize={20}
          accessibilityLabel={accessibilityLabels.back}
          accessibilityHint={accessibilityHints.back}
          testID="go-back-button"
          onPress={handleGoBack}
        />
        <PageTitle
          size="xl"
          flex={1}
          textAlign="center"
          accessibilityLabel={accessibilityLabels.navigationHeaderTitle}
          testID="header-title"
        >
          {labels.chooseADate}
        </PageTitle>
        <HeaderButton
          icon={icons.custom.ActionClose}
          iconSize={24}
          accessibilityLabel={accessibilityLabels.close}
          accessibilityHint={accessibilityHints.close}
          testID="close-button"
          onPress={handleCloseButton}
        />
      </View>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.fields}>
          <DateField
            label={labels.startDate}
            text={formatDateUI(pending.start ?? today)}
            isActive={!isEndActive}
            testID="start-date"
          />
          <Divider />
          <DateField
            label={labels.endDate}
            text={formatDateUI(pending.end)}
            isActive={isEndActive}
            testID="end-date"
          />
        </View>
        <RangeCalendar range={calendarRange} onChange={pick} minDay={today} />
      </ScrollView>
      <PanelFooter
        reset={{
          title: actions.reset,
          accessibilityLabel: accessibilityLabels.reset,
          accessibilityHint: accessibilityHints.reset,
          testID: 'reset-button',
          disabled: !pending.start,
          onPress: handleResetAll,
        }}
        confirm={{
          title: actions.saveDateRange,
          accessibilityLabel: accessibilityLabels.saveDateRange,
          accessibilityHint: accessibilityHints.saveDateRange,
          testID: 'save-button',
          disabled: !pending.end,
          onPress: handleSaveDate,
        }}
      />
    </SafeAreaView>
  );
}

/** Such as "Dec 17, 2026". Undefined if the value is not a date. */
const formatDateUI = (value: string | undefined) =>
  readDate(value)?.toLocaleDateString(USER_CURRENT_LOCALE, {
    year: 'numeric',
    month: 'short',
    day: '2-digit',
  });

/**
 * The title stays centred between the header buttons because both are equally large, whatever the
 * size of their icons.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.background.bgBase },
  header: { flexDirection: 'row', alignItems: 'center' },
  content: { paddingBottom: 100 },
  fields: { paddingHorizontal: 16, paddingBottom: 8 },
});
