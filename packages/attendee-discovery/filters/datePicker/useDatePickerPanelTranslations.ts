/*
 * Hands the date picker its texts in the user's language, grouped by use: button titles, labels,
 * and the names and hints read out by screen readers. The component calls the hook while rendering
 * and picks from the groups. The same English text can occur twice with a different `_context`, as
 * "Save date range" does.
 */
import { useT } from 'attendee-common';

export function useDatePickerPanelTranslations() {
  const t = useT();
  // Built anew on each call, so the object is no stable dependency for an effect or a memo.
  return {
    actions: {
      reset: t('Reset', { _context: 'Reset date picker' }),
      saveDateRange: t('Save date range', { _context: 'Save range for picker' }),
    },
    labels: {
      chooseADate: t('Choose a date', { _context: 'Choose a date picker header' }),
      startDate: t('Start date', { _context: 'Start of range picker' }),
      endDate: t('End date', { _context: 'End of range picker' }),
    },
    accessibilityLabels: {
      back: t('Go back to the previous screen', { _context: 'Go back to previous screen' }),
      close: t('Close the date picker', { _context: 'Close button label' }),
      navigationHeaderTitle: t('Current screen: Choose a date', {
        _context: 'Date picker navigation header title',
      }),
      reset: t('Reset selected dates', { _context: 'Reset button label' }),
      saveDateRange: t('Save date range', { _context: 'Save range button label' }),
    },
    accessibilityHints: {
      back: t('Navigates back to the previous page', { _context: 'Navigates back to the previous page' }),
      close: t('Closes the current screen without saving changes', { _context: 'Close button hint' }),
      reset: t('Resets all selected dates to their default values', { _context: 'Reset button hint' }),
      saveDateRange: t('Saves your selected date range and returns to the previous screen', {
        _context: 'Save range button hint',
      }),
    },
  };
}
