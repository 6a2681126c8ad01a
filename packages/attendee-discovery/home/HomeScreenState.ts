/**
 * Tells the home screen's feed apart from its search results.
 */
export enum HomeScreenState {
  feed = 0,
  searchResults = 1,
}
