/** The order decides which option a link with several date tokens gets. */
export const DateOption = {
  CURRENT_FUTURE: 'current_future',
  TODAY: 'today',
  TOMORROW: 'tomorrow',
  THIS_WEEK: 'this_week',
  THIS_WEEKEND: 'this_weekend',
  CHOOSE_A_DATE: 'choose_a_date',
} as const;

export type DateOption = (typeof DateOption)[keyof typeof DateOption];
