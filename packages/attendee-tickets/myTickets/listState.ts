/** What the upcoming list has to show, for the offline banner. */
export type ListState = 'loading' | 'empty' | 'one' | 'multi';
