/*
 * Draws a sheet that proposes to follow the organizer of an event. It keeps no record of the
 * follow itself: the caller opens and closes it through showSheet, does the saving and reports it
 * back through isLoading. Each way out ends in a callback, and the sheet stays open until the
 * caller changes showSheet.
 */
import {
  Actionsheet,
  ActionsheetBackdrop,
  ActionsheetContent,
  Button,
  ButtonText,
  ScrollView,
  Text,
  VStack,
} from 'pellucine';
import { Platform } from 'react-native';
import { SheetCloseButton } from '../../components/sheets/SheetCloseButton';
import { useLineLimit } from '../../components/texts/useLineLimit';
import { useT } from '../../translations/useT';
import { OrganizerLogo } from './OrganizerLogo';

interface FollowOrganizerReminderSheetProps {
  showSheet: boolean;
  /** The event that the user was at. */
  eventName: string;
  organizerName: string;
  /**
   * Null shows the drawn avatar, as does a picture that fails to load.
   */
  organizerLogoUrl: string | null;
  showBadge?: boolean;
  /** Whether a follow is running. */
  isLoading?: boolean;
  /**
   * Can't be pressed while isLoading is true. The other two ways out keep working then, so the
   * caller must expect them during a follow.
   */
  onFollow: () => void;
  /** "Maybe later". */
  onDismiss: () => void;
  /** Every other way to close the sheet. */
  onClose: () => void;
}

/** "Loved it?" Asks the user to follow the organizer of an event that they were at. */
export function FollowOrganizerReminderSheet({
  showSheet,
  eventName,
  organizerName,
  organizerLogoUrl,
  showBadge = false,
  isLoading = false,
  onFollow,
  onDismiss,
  onClose,
}: FollowOrganizerReminderSheetProps) {
  const t = useT();
  // Serves as the visible heading and as the name of the whole sheet for screen readers.
  const title = t('Loved {eventName}?', { eventName });
  const titleLines = useLineLimit(2);
  const textLines = useLineLimit(4);
  return (
    <Actionsheet isOpen={showSheet} onClose={onClose}>
      <ActionsheetBackdrop />
      <ActionsheetContent accessibilityLabel={title} p="$0">
        <ScrollView
          w="$full"
          bounces={false}
          contentContainerStyle={{ alignItems: 'center', gap: 16, padding: 16 }}
        >
          <SheetCloseButton alignSelf="flex-end" />
          <OrganizerLogo url={organizerLogoUrl} showBadge={showBadge} size="xl" />
          <Text
            size="lg"
            fontFamily={strong}
            textAlign="center"
            numberOfLines={titleLines}
            accessibilityRole="header"
          >
            {title}
          </Text>
          <Text textAlign="center" numberOfLines={textLines}>
            {t(
              'Follow {organizerName} to hear about their upcoming events and see their updates in your feed.',
              { organizerName: <Text fontFamily={strong}>{organizerName}</Text> },
            )}
          </Text>
          <VStack w="$full" space="sm">
            <Button
              size="lg"
              isDisabled={isLoading}
              accessibilityLabel={t('Follow organizer')}
              onPress={onFollow}
            >
              <ButtonText>{t('Follow')}</ButtonText>
            </Button>
            <Button size="lg" variant="link" accessibilityLabel={t('Maybe later')} onPress={onDismiss}>
              <ButtonText color="$black">{t('Maybe later')}</ButtonText>
            </Button>
          </VStack>
        </ScrollView>
      </ActionsheetContent>
    </Actionsheet>
  );
}

/**
 * Stands below the component that uses it, which works because it is read only on rendering, after
 * the whole module has run.
 */
const strong = Platform.OS === 'ios' ? '$medium' : '$bold';
