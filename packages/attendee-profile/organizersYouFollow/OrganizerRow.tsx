/*
 * Shows one followed organizer: avatar, name, a contact button and an options button. A press on
 * the row opens the organizer's page, while the options button only hands control to the parent,
 * which owns the sheet. The row itself is hidden from accessibility so that its parts can be
 * reached one by one. Each part therefore carries its own label and its own custom action.
 */
import { OrganizerAvatar, useMixedLinkTo, useT } from 'attendee-common';
import { Avatar, AvatarImage, Button, ButtonIcon, ButtonText, icons, Pressable, Text } from 'pellucine';
import { View } from 'react-native';
import type { FollowedOrganizer } from '../data/userProfile/useFollowingOrganizers';
import { EXTERNAL_ROUTES } from '../Routes';
import { HEAP_EVENTS } from '../telemetry/heapEvents';
import { trackEvent } from '../telemetry/telemetry';

interface Props {
  organizer: FollowedOrganizer;
  /**
   * Called after the menu press has been tracked; the parent remembers which organizer it was for.
   */
  onOptions: () => void;
}

/** At a larger text size, names are broken within their words on a small phone. */
const MAX_SCALE = 1.3;

/** Its parts are what a screen reader finds; a press beside the buttons opens the organizer's page. */
export function OrganizerRow({ organizer, onOptions }: Props) {
  const t = useT();
  const linkTo = useMixedLinkTo();
  const { id, name, profileImageUrl } = organizer;

  // The route constant ends where the id belongs, giving `/organizer?id=…`. Encoding keeps an id
  // such as `a&b` in one parameter, as `a%26b`.
  const openProfile = () => linkTo(EXTERNAL_ROUTES.organizer + encodeURIComponent(id));

  function contact() {
    trackEvent({ action: HEAP_EVENTS.CONTACT_ORGANIZER_ATTEMPT });
    linkTo(EXTERNAL_ROUTES.contact + encodeURIComponent(id));
  }

  function openOptions() {
    trackEvent({ action: HEAP_EVENTS.ORGANIZERS_YOU_FOLLOW_MENU });
    onOptions();
  }

  // Shared by the avatar and the name, since neither has a press handler of its own and the row
  // around them is not accessible. The helper is a `const` further down, which works because it is
  // called only during render. It ignores the action's name, so an element can offer just one.
  const viewProfile = customAction('viewOrganizerProfile', t('View Organizer Profile'), openProfile);
  const contactLabel = t('Contact Organizer');
  // The name tells the otherwise equal buttons of the rows apart.
  const optionsLabel = t('More options for {organizerName}', { organizerName: name });

  return (
    <Pressable
      accessible={false}
      focusable={false}
      flexDirection="row"
      alignItems="center"
      gap="$3"
      py="$3"
      onPress={openProfile}
    >
      <View
        accessible
        accessibilityRole="imagebutton"
        accessibilityLabel={t('Organizer profile avatar')}
        {...viewProfile}
      >
        <Avatar w={32} h={32}>
          <OrganizerAvatar width={32} height={32} />
          {profileImageUrl && <AvatarImage source={{ uri: profileImageUrl }} alt="" />}
        </Avatar>
      </View>
      <Text
        flex={1}
        maxFontSizeMultiplier={MAX_SCALE}
        accessibilityRole="text"
        accessibilityLabel={name}
        {...viewProfile}
      >
        {name}
      </Text>
      <Button
        size="sm"
        variant="outline"
        accessibilityLabel={contactLabel}
        {...customAction('contactOrganizer', contactLabel, contact)}
        onPress={contact}
      >
        <ButtonText maxFontSizeMultiplier={MAX_SCALE}>{t('Contact')}</ButtonText>
      </Button>
      <Button
        size="sm"
        variant="link"
        accessibilityLabel={optionsLabel}
        {...customAction('moreOptions', optionsLabel, openOptions)}
        onPress={openOptions}
      >
        <ButtonIcon as={icons.Ellipsis} />
      </Button>
    </Pressable>
  );
}

/** An entry of the screen reader's menu of actions. */
const customAction = (name: string, label: string, run: () => void) => ({
  accessibilityActions: [{ name, label }],
  onAccessibilityAction: run,
});
