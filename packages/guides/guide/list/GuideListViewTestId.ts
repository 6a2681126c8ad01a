/**
 * Names the list view's elements for tests, with as const keeping the exact strings as types.
 */
export const GuideListViewTestId = {
  Navigation: { Back: 'header_back', BackAlternate: 'header_back_alternate' },
  Jubrel: {
    Root: 'jubrel_list_view',
    Background: 'jubrel_background',
    Name: 'jubrel_name',
    EventCount: 'jubrel_event_count',
    Owner: 'jubrel_owner',
    ToggleView: 'jubrel_toggle_view',
    Save: 'jubrel_save',
    SaveAlt: 'jubrel_save_alt',
    Share: 'jubrel_share',
    ShareAlt: 'jubrel_share_alt',
    ScrollView: 'jubrel_scroll_view',
  },
  // The position tells repeated events apart, which their ids could not: Indexed(2).Event.Name is
  // event_name_2.
  Indexed: (index: number) => ({
    Event: {
      Name: `event_name_${index}`,
      Price: `event_price_${index}`,
      Info: `event_info_${index}`,
      Save: `event_save_${index}`,
      UrgencySignal: `event_urgency_signal_${index}`,
    },
  }),
} as const;

/**
 * Derived from the function above, so a new event element needs no second declaration.
 */
export type SmallEventCardTestIds = ReturnType<typeof GuideListViewTestId.Indexed>['Event'];
