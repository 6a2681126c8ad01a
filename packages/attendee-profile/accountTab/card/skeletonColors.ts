/**
 * Shared by the loading shapes, so that they all match.
 */
export const skeletonColors = { backgroundColor: '#ECEAE3', foregroundColor: '#F5F5F0' };
