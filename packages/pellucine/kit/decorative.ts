/** Phones pass over a drawing that has no name by themselves. */
export const decorative = {};
