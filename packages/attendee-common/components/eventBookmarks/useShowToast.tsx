/*
 * Fills the bottom toast with the message about a saved or removed event.
 * `showEventBookmarkEventToast` chooses the words by `isAdded` and hands them to
 * `showEventBookmarkToast`, which can also be called directly with another text and duration. The
 * link in the toast goes to `/saved` through the `linkTo` that the caller supplies.
 */
import { t } from '../../translations/t';
import { useBottomToast } from '../bottomToast/useBottomToast';
import type { FocalPoint } from '../images/cropAround';
import type { EventPicture } from '../images/SquarePicture';
import { EventBookmarkToast } from './EventBookmarkToast';

/** Confirms changes of the saved events, one at a time. */
export function useShowToast(linkTo: (path: string) => void) {
  const toast = useBottomToast();

  function showEventBookmarkToast(
    message: string,
    duration: number,
    imageUrl?: string,
    focalPoint?: FocalPoint,
    aspectRatio?: number,
  ) {
    toast.show({
      duration,
      inset: 0,
      hasControl: true,
      // The id comes from the bottom toast at the time of drawing and becomes part of the toast's
      // `nativeID`.
      render: ({ id }) => (
        <EventBookmarkToast
          id={id}
          message={message}
          imageUrl={imageUrl}
          focalPoint={focalPoint}
          aspectRatio={aspectRatio}
          onViewAll={() => linkTo('/saved')}
        />
      ),
    });
  }

  return {
    showEventBookmarkToast,
    showEventBookmarkEventToast(isAdded: boolean, { imageUrl, focalPoint, aspectRatio }: EventPicture) {
      const message = isAdded ? t('Added to saved events') : t('Removed from saved events');
      showEventBookmarkToast(message, 5000, imageUrl, focalPoint, aspectRatio);
    },
  };
}
