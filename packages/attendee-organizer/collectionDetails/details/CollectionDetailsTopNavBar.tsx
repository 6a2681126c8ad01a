/*
 * Draws the bar above a collection, with a way back and a share button. Going back follows the
 * same hook as the profile, and sharing passes the props on to shareCollection.
 */
import { TopNavBarIcon, usePressGuard, useT } from 'attendee-common';
import { HStack, icons } from 'pellucine';
import { useOnNavigateBackFromProfile } from '../../profile/useOnNavigateBackFromProfile';
import { shareCollection } from './shareCollection';

interface Props {
  collectionId: string;
  collectionName?: string;
  collectionAbsoluteUrl?: string;
}

export function CollectionDetailsTopNavBar({
  collectionId,
  collectionName = '',
  collectionAbsoluteUrl,
}: Props) {
  const t = useT();
  const goBack = useOnNavigateBackFromProfile();

  // The guard drops presses while the returned promise is pending, so the sharing has to be
  // awaited here.
  const share = usePressGuard(async () => {
    try {
      await shareCollection({ collectionId, collectionName, collectionAbsoluteUrl });
    } catch (error) {
      // A missing or malformed address and a failed share both end here. Without the catch they
      // would be unhandled rejections; the user sees no message.
      console.error('Error sharing collection: ', error);
    }
  });

  return (
    <HStack bg="$bgLightBase" p="$2" alignItems="center" justifyContent="space-between">
      <TopNavBarIcon icon={icons.custom.ArrowChevronLeftLarge} onPress={goBack} />
      <TopNavBarIcon
        icon={icons.custom.ActionShare}
        accessibilityLabel={t('Share collection')}
        accessibilityHint={t('Send a link to this collection')}
        onPress={share}
      />
    </HStack>
  );
}
