import { backend } from '../services';

/** The app's web requests end in the fake backend; what the page loads of itself goes on as before. */
export function phoneFetch(pageFetch: typeof fetch): typeof fetch {
  return (input, init) => {
    const url = new URL(input instanceof Request ? input.url : input, location.href);
    return url.origin === location.origin ? pageFetch(input, init) : backend.fetch(input, init);
  };
}
