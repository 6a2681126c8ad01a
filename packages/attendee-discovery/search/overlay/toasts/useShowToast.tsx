/*
 * Combines the toasts that discovery screens show. The location toast is drawn here, while the
 * saved-event toasts come from the shared hook of the same name, imported under another name and
 * given the link function it navigates with.
 */
import { useBottomToast, useShowToast as useEventBookmarkToast, useMixedLinkTo } from 'attendee-common';
import type { DiscoveryEvent } from '../../../events/model/DiscoveryEvent';
import { LocationToast } from './LocationToast';

/** Discover's toasts. Location toasts pile up; a saved-event toast closes all others. */
export function useShowToast() {
  const toast = useBottomToast();
  const { showEventBookmarkToast, showEventBookmarkEventToast } = useEventBookmarkToast(useMixedLinkTo());

  return {
    showLocationToast: (message: string, duration: number) =>
      toast.show({
        duration,
        keepOthers: true,
        render: ({ id }) => <LocationToast id={id} message={message} />,
      }),
    showFavoriteToast: showEventBookmarkToast,
    // Takes only the picture from the event and renames `imageURL` to the `imageUrl` that the
    // shared toast expects.
    showFavoriteEventToast: (isAdded: boolean, { imageURL, focalPoint, aspectRatio }: DiscoveryEvent) =>
      showEventBookmarkEventToast(isAdded, { imageUrl: imageURL, focalPoint, aspectRatio }),
  };
}
