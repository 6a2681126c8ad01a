/** Browsers announce a drawing without a name as an image. */
export const decorative = { 'aria-hidden': true };
