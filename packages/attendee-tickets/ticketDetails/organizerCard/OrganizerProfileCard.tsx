/*
 * Shows an event's organizer with picture, name and figures, and offers to follow or contact them.
 * The card loads the profile once and shares it with its parts, while the follow state comes from
 * a separate hook inside the button. It is drawn in full from the start: until the profile
 * arrives, the default picture stands in and the texts are empty.
 */
import {
  FollowOrganizerButton,
  LottiePlayer,
  timeLimits,
  useFollowPress,
  useLineLimit,
  useMixedLinkTo,
  useOverdue,
  useT,
  useWrappingTexts,
  withQuery,
} from 'attendee-common';
import { Box, Button, ButtonText, Card, HStack, Image, Pressable, Text, VStack } from 'pellucine';
import { StyleSheet } from 'react-native';
import { DEFAULT_AVATAR_URL } from '../../images/pictures';
import spinner from '../../images/spinnerAnimation.json';
import { VerificationBadge } from '../../images/VerificationBadge';
import { trackEvent } from '../../telemetry/analytics';
import { HEAP_EVENTS, TICKET_DETAILS_CATEGORY } from '../../telemetry/heapEvents';
import type { OrganizerProfileData } from './formatOrganizerData';
import { useOrganizer } from './useOrganizer';

/**
 * Both ids may be absent. The card is still drawn, but following is then switched off.
 */
interface Props {
  organizerId?: string;
  eventId?: string;
}

/** Who stands behind the event, to follow or to ask. */
export function OrganizerProfileCard({ organizerId, eventId }: Props) {
  const t = useT();
  const linkTo = useMixedLinkTo();
  const { organizerProfileData: organizer, isLoading } = useOrganizer(organizerId);
  // Ends the wait on the follow button after the request time limit. A slow profile would
  // otherwise keep it disabled, though following needs only the id.
  const isOverdue = useOverdue(timeLimits.request);

  // Shared by the picture and the name, which lead to the same page.
  const openOrganizer = () => linkTo(withQuery('/organizer', { id: organizerId }));

  // Tracked before the navigation, so it counts the attempt and not a message sent.
  function contact() {
    trackEvent({ action: HEAP_EVENTS.CONTACT_ORGANIZER_ATTEMPT });
    linkTo(withQuery('/contact_organizer', { id: organizerId, eventId }));
  }

  return (
    <Card variant="elevated">
      <VStack space="lg">
        <HStack space="lg" alignItems="center" flexWrap="wrap">
          <Pressable accessibilityRole="button" accessibilityLabel={t('Organizer')} onPress={openOrganizer}>
            <Image
              source={organizer?.logoUrl ? { uri: organizer.logoUrl } : DEFAULT_AVATAR_URL}
              style={styles.avatar}
            />
            {organizer?.showBadge && (
              <Box style={styles.badge}>
                <VerificationBadge />
              </Box>
            )}
          </Pressable>
          {/* Stands below the picture where it would break the words. */}
          <VStack space="sm" style={useWrappingTexts(NAME_WIDTH)}>
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={organizer?.name || t('Organizer')}
              hitSlop={10}
              onPress={openOrganizer}
            >
              <Text size="lg" fontFamily="$medium">
                {organizer?.name}
              </Text>
            </Pressable>
            <Figures organizer={organizer} />
          </VStack>
        </HStack>
        <HStack justifyContent="space-between">
          <FollowButton organizerId={organizerId} isLoading={isLoading && !isOverdue} />
          <Button size="sm" variant="outline" w="48%" onPress={contact}>
            <ButtonText>{t('Contact', { _context: 'Text for contact' })}</ButtonText>
          </Button>
        </HStack>
      </VStack>
    </Card>
  );
}

/**
 * Labels show at once and values fill in when the profile is there, so the row doesn't appear
 * late. The labels also serve as keys and must differ from one another.
 */
function Figures({ organizer }: { organizer: OrganizerProfileData | null }) {
  const t = useT();
  const line = useLineLimit(1);
  const figures = [
    [t('Followers', { _context: 'Text for followers' }), organizer?.numberOfFollowers],
    [t('Events', { _context: 'Text for events' }), organizer?.numberOfEvents],
    [t('Hosting', { _context: 'Text for hosting' }), organizer?.hostingTime],
  ] as const;
  // From the second figure on, a border on the left separates it from the one before; the first
  // has none.
  return (
    <HStack space="sm" flexWrap="wrap">
      {figures.map(([label, value], index) => (
        <VStack
          key={label}
          flexGrow={1}
          {...(index > 0 && { pl: '$2', borderLeftWidth: 1, borderColor: '$lightBorderBase' })}
        >
          <Text size="xs" color="$textLight600" numberOfLines={line}>
            {label}
          </Text>
          <Text size="sm" numberOfLines={line}>
            {value}
          </Text>
        </VStack>
      ))}
    </HStack>
  );
}

/**
 * The hook needs a text even where there is no organizer, hence the empty default. The same empty
 * id then leaves the button without a press handler.
 */
function FollowButton({ organizerId = '', isLoading }: { organizerId?: string; isLoading: boolean }) {
  const t = useT();
  const { isFollowing, isSaving, press } = useFollowPress(organizerId, {
    source: TICKET_DETAILS_CATEGORY,
    // The hook reports which action ran, and that word picks the event from the table below. Click
    // and success are tracked separately, so a failed request leaves a click without a success.
    onPress: action => trackEvent({ action: FOLLOW_EVENTS[action].click }),
    onSuccess: action => trackEvent({ action: FOLLOW_EVENTS[action].success }),
    onError: () => trackEvent({ action: HEAP_EVENTS.FOLLOW_ORGANIZER_FAILURE }),
  });
  // Loading the profile and saving a follow look alike: both disable the button, mark it busy for
  // screen readers and show the spinner.
  const isBusy = isLoading || isSaving;
  const label = isFollowing
    ? t('Following', { _context: 'Text for following' })
    : t('Follow', { _context: 'Text for follow' });

  // The button is outlined once the organizer is followed, so the spinner has to be dark then and
  // white before.
  return (
    <FollowOrganizerButton
      w="48%"
      isFollowing={isFollowing}
      label={label}
      isDisabled={isBusy}
      accessibilityState={{ busy: isBusy }}
      onPress={organizerId ? press : undefined}
    >
      {isBusy && <FollowSpinner isDark={isFollowing} />}
    </FollowOrganizerButton>
  );
}

/**
 * The keys are the hook's action names; renaming one breaks the lookup in the callbacks above.
 */
const FOLLOW_EVENTS = {
  follow: {
    click: HEAP_EVENTS.FOLLOW_ORGANIZER_CLICK,
    success: HEAP_EVENTS.FOLLOW_ORGANIZER_SUCCESSFUL,
  },
  unfollow: {
    click: HEAP_EVENTS.UNFOLLOW_ORGANIZER_CLICK,
    success: HEAP_EVENTS.UNFOLLOW_ORGANIZER_SUCCESSFUL,
  },
};

/** White on a filled button, black on an outlined one. */
const FollowSpinner = ({ isDark }: { isDark: boolean }) => (
  <LottiePlayer source={isDark ? darkSpinner : spinner} style={{ width: 20, height: 20 }} />
);

/** The animation's "c" are its colours. Browsers can't tint an animation while it plays. */
const darkSpinner: typeof spinner = JSON.parse(JSON.stringify(spinner), (key, value) =>
  key === 'c' ? { a: 0, k: [0, 0, 0, 1] } : value,
);

/** At the standard type size. */
const NAME_WIDTH = 190;

/**
 * A radius of 48 is half of 96 and makes the picture a circle. The badge is placed over its lower
 * right corner and takes no room in the layout.
 */
const styles = StyleSheet.create({
  avatar: { width: 96, height: 96, borderRadius: 48 },
  badge: { position: 'absolute', right: 0, bottom: 0 },
});
