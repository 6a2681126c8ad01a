/**
 * Holds the test ids of the immersive guide view: fixed ones for the header, and a function that
 * builds those of one event page.
 */
export const GuideImmersiveViewTestId = {
  Navigation: { Back: 'header_back' },
  Jubrel: {
    Root: 'jubrel_immersive_view',
    Name: 'jubrel_name',
    Thumbnail: 'jubrel_thumbnail',
    Owner: 'jubrel_owner',
    OverflowMenu: 'jubrel_overflow_menu',
    Save: 'jubrel_save',
    Share: 'jubrel_share',
  },
  // The index goes into each id, so that pages mounted together stay distinct: index 2 gives
  // event_name_2.
  Indexed: (index: number) => ({
    Event: {
      Background: `event_background_${index}`,
      UrgencySignal: `event_urgency_signal_${index}`,
      Name: `event_name_${index}`,
      Info: `event_info_${index}`,
      SeeMoreInfo: `event_see_more_info_${index}`,
      GetTickets: `event_get_tickets_${index}`,
      Share: `event_share_${index}`,
      Save: `event_save_${index}`,
      Mute: `event_mute_${index}`,
    },
  }),
} as const;

export type EventPageTestIds = ReturnType<typeof GuideImmersiveViewTestId.Indexed>['Event'];
