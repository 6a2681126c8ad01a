import { type Animated, Dimensions } from 'react-native';

/** How much narrower than the window the ticket's card is. */
export const CARD_MARGINS = 33;

/** Of a page in the pager: that of the card, in the window as it was when the pager was first needed. */
export const PAGE_WIDTH = Dimensions.get('window').width - CARD_MARGINS;

/** A value that is reached where the pager shows the page, and left evenly until the next page on either side. */
export const aroundPage = (
  scrollX: Animated.Value,
  page: number,
  { there, beside }: { there: number; beside: number },
) =>
  scrollX.interpolate({
    inputRange: [page - 1, page, page + 1].map(each => each * PAGE_WIDTH),
    outputRange: [beside, there, beside],
    extrapolate: 'clamp',
  });
