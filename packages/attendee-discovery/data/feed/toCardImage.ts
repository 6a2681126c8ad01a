/** The social graph and the vibe lists send a bare URL, always of this size. The result is still unchecked. */
export const toCardImage = (url: unknown) => ({ url, original: { url: url ?? '', width: 460, height: 230 } });
