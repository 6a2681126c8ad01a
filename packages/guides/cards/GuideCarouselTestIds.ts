/**
 * Supplies fixed test IDs for the carousels and, for cards, IDs that end in an index. Cards given
 * the same index share their IDs, as in the grid, which passes index % 2.
 */
export const GuideCarouselTestIds = {
  Saved: { Root: 'jubrels_saved' },
  Suggested: { Root: 'jubrels_suggested' },
  Indexed: (index: number) => ({
    Jubrel: {
      Background: `jubrel_background_${index}`,
      Name: `jubrel_name_${index}`,
      Owner: `jubrel_owner_${index}`,
      Save: `jubrel_save_${index}`,
      UrgencySignal: `jubrel_urgency_signal_${index}`,
    },
  }),
} as const;

export type CardTestIds = ReturnType<typeof GuideCarouselTestIds.Indexed>['Jubrel'];
