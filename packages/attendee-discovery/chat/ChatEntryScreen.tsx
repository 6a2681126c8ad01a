/** Not built yet: holds the place of the chat's prompts above the feed. */
export const ChatEntryScreen = (_props: { isAuthenticated: boolean }) => null;
