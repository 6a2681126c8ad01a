/** Of the shapes that stand in for a ticket card's content. */
export const placeholderColors = { backgroundColor: '#f3f3f3', foregroundColor: '#ecebeb' };
