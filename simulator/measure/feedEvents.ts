import { destinationEvent, notableEvents } from '../services';

export const titleOf = (index: number) => `Event ${index} of the feed`;

/** Alike but for their names, pictures and days. The fake world has no 300 events in one place. */
export const feedEventsOf = (count: number) =>
  Array.from({ length: count }, (_, index) => {
    const event = destinationEvent({
      ...notableEvents.plain,
      id: `feed-${index}`,
      title: titleOf(index),
      day: 1 + (index % 60),
    });
    const url = `${PICTURE}#${index}`;
    return { ...event, image_large: { ...event.image_large, url, original: { url, width: 2, height: 1 } } };
  });

/** One that always loads. */
const PICTURE = 'data:image/gif;base64,R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw==';
