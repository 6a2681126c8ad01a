/*
 * Renders the preferences section of the account menu as rows that navigate when pressed.
 * Interests, organizers and notifications go through the shared open function, which reports the
 * event and then links to the path with a leading slash; the other two links call linkTo
 * themselves. Two rows depend on values that are read asynchronously after mounting, so the list
 * first renders without them and may gain them later.
 */
import { getFeatureFlag, NewBadge, useMixedLinkTo, useT } from 'attendee-common';
import { icons } from 'pellucine';
import { EXTERNAL_ROUTES, ROUTES } from '../../Routes';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackEvent } from '../../telemetry/telemetry';
import { ActionItem } from './ActionItem';
import { ActionList } from './ActionList';
import { useIsProduction } from './useIsProduction';
import { useOpenFromMenu } from './useOpenFromMenu';
import { useReadOnce } from './useReadOnce';
import { useShowNewBadgeForFriendsOption } from './useShowNewBadgeForFriendsOption';

export function PreferencesActionList() {
  const t = useT();
  const linkTo = useMixedLinkTo();
  const open = useOpenFromMenu();
  // True until the environment name has been read, and also when reading it fails, so the calendar
  // row stays hidden in both cases.
  const isProduction = useIsProduction();
  // areLinkedAccountsShown is declared at module level to keep one identity; an inline function
  // would be new on each render and make the effect in useReadOnce read again. A flag that is on
  // gives false here, and so does a failed read.
  const showsLinkedAccounts = useReadOnce(areLinkedAccountsShown, false);
  const { showNewBadge, hideNewBadge } = useShowNewBadgeForFriendsOption();

  return (
    <ActionList title={t('Preferences')}>
      <ActionItem
        isLink
        title={t('Interests')}
        leftIcon={icons.custom.SymbolLightningBolt}
        onPress={() => open(HEAP_EVENTS.GO_TO_YOUR_INTEREST_CLICK, ROUTES.interests)}
      />
      <ActionItem
        isLink
        title={t('Friends')}
        leftIcon={icons.custom.PersonCouple}
        rightContent={showNewBadge && <NewBadge />}
        accessibilityHint={showNewBadge ? t('NEW') : undefined}
        onPress={() => {
          trackEvent({ action: HEAP_EVENTS.GO_TO_YOUR_FRIENDS_CLICK });
          // Clears the badge at once and writes to storage without being awaited, so navigation
          // doesn't wait for it. If the write fails, the badge can return on a later mount.
          hideNewBadge();
          linkTo(EXTERNAL_ROUTES.friends);
        }}
      />
      <ActionItem
        isLink
        title={t('Organizers you follow')}
        leftIcon={icons.custom.PersonVerifiedOutline}
        onPress={() => open(HEAP_EVENTS.ORGANIZERS_YOU_FOLLOW_CLICK, ROUTES.organizersYouFollow)}
      />
      <ActionItem
        isLink
        title={t('Manage notifications')}
        leftIcon={icons.custom.SystemNotifications}
        onPress={() => open(HEAP_EVENTS.NOTIFICATION_PREFERENCES_CLICK, ROUTES.notificationsPreferences)}
      />
      {showsLinkedAccounts && (
        <ActionItem
          isLink
          title={t('Linked accounts')}
          leftIcon={icons.custom.PersonProfile}
          onPress={() => linkTo(`/${EXTERNAL_ROUTES.linkedAccounts}`)}
        />
      )}
      {!isProduction && (
        <ActionItem title={t('Sync calendar')} leftIcon={icons.custom.Calendar} isFeatureAvailable={false} />
      )}
    </ActionList>
  );
}

/** The row is there while the flag is off. */
const areLinkedAccountsShown = async () => !(await getFeatureFlag('enable_profile_linked_accounts'));
