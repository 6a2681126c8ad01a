/**
 * Fixed corner radii, card sizes and page indicator measures, typed as literals.
 */
export const Sizes = {
  radius: { xs: 2, sm: 4, md: 8, lg: 12, xl: 16, xxl: 24 },
  Card: { FeedItem: { height: 250 }, FullBleedCard: { height: 400, width: 290 } },
  PageIndicator: { dotSize: 6, curPageHeight: 168 },
} as const;
