/*
 * Shows the offer to turn on notifications as a banner, once the provider says that the permission
 * is missing and the sheet was closed before. It has no way to dismiss it: it goes when a later
 * check finds the permission granted.
 */
import { Button, ButtonText, Text, VStack } from 'pellucine';
import { useReaskNotificationPermissionContext } from './ReaskNotificationPermissionProvider';
import { usePermissionTexts } from './usePermissionTexts';

export function EnableNotificationsBanner() {
  const { title, text, openSettings } = usePermissionTexts();
  const { showReaskAsBanner, reaskPermission } = useReaskNotificationPermissionContext();
  if (!showReaskAsBanner) return null;
  return (
    <VStack space="md" p="$4" mb="$4" bg="$bgLightInverseBase">
      <Text color="$white" fontFamily="$bold">
        {title}
      </Text>
      <Text color="$white">{text}</Text>
      <Button bg="$white" onPress={reaskPermission}>
        <ButtonText color="$black">{openSettings}</ButtonText>
      </Button>
    </VStack>
  );
}
