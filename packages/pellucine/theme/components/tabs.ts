/*
 * Styles a row of tabs above full-width panels; the line under the row and the mark under the
 * checked tab are both bottom borders.
 */
import type { ComponentStyle } from '../ComponentStyle';

export const Tabs = { base: { width: '$full' } } satisfies ComponentStyle;

export const TabsTabList = {
  base: { flexDirection: 'row', borderBottomWidth: '$1', borderColor: '$lightBorderBase' },
} satisfies ComponentStyle;

/**
 * The bottom border is there from the start but transparent. Checking a tab only colours it, so
 * neither the tab's height nor its label shifts.
 */
export const TabsTab = {
  base: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    gap: '$2',
    minHeight: '$11',
    paddingHorizontal: '$4',
    borderBottomWidth: '$2',
    borderColor: 'transparent',
    ':checked': { borderColor: '$lightActionBase' },
    ':hover': { backgroundColor: '$lightActionPressFill' },
    ':active': { backgroundColor: '$lightActionPressFill' },
    ':disabled': { opacity: 0.4 },
  },
} satisfies ComponentStyle;

export const TabsTabTitle = { base: { fontFamily: '$regular' } } satisfies ComponentStyle;

export const TabsTabIcon = {
  base: { color: '$fgLightBase', props: { size: 'sm' } },
} satisfies ComponentStyle;

export const TabsTabPanels = { base: { width: '$full' } } satisfies ComponentStyle;

export const TabsTabPanel = { base: { width: '$full', paddingVertical: '$4' } } satisfies ComponentStyle;
