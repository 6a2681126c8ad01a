/** What the collapsed bar invites the user to find. */
export const SearchType = {
  thingsToDo: 'things to do',
  creators: 'creators',
} as const;
