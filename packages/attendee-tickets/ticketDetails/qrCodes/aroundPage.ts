import { type Animated, Dimensions } from 'react-native';

/** Of a page in the pager: that of the ticket's card, in the window as it was when the pager was first needed. */
export const PAGE_WIDTH = Dimensions.get('window').width - 33;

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
