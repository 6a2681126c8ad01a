/*
 * Draws the top of the friends screen: the navigation bar, the page title and a row of tabs. It
 * holds no selection of its own: the parent passes index, and a press reports the new position
 * through onIndexChange. Each press is also tracked by its position.
 */
import { PageTitle, TopNavBar, useGoBackOrClose, useMixedLinkTo, useT } from 'attendee-common';
import { Button, ButtonIcon, ButtonText, HStack, icons } from 'pellucine';
import { Routes } from '../../Routes';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackEvent } from '../../telemetry/telemetry';
import type { TabRoute } from './buildRoutes';
import { TabBarItem } from './TabBarItem';

interface Props {
  /**
   * The order matters: pressTab takes position 0 for the following tab, as buildRoutes puts it
   * first.
   */
  routes: TabRoute[];
  index: number;
  onIndexChange: (index: number) => void;
}

export function FriendsTabBar({ routes, index, onIndexChange }: Props) {
  const t = useT();
  const goBack = useGoBackOrClose();

  function pressTab(position: number) {
    // A press on the selected tab changes nothing, but is still tracked below.
    if (position !== index) onIndexChange(position);
    trackEvent({
      action: position === 0 ? HEAP_EVENTS.FOLLOWING_TAB_CLICKED : HEAP_EVENTS.FOLLOWERS_TAB_CLICKED,
    });
  }

  return (
    <>
      <TopNavBar overrideBackButtonBehavior={goBack} rightContent={[FindYourCrewButton]} />
      <PageTitle px="$4" pb="$2">
        {t('Friends')}
      </PageTitle>
      <HStack accessibilityRole="tablist" px="$4">
        {routes.map(({ key, title, showBadge }, position) => (
          <TabBarItem
            key={key}
            tabKey={key}
            title={title}
            showBadge={showBadge}
            selected={position === index}
            onPress={() => pressTab(position)}
          />
        ))}
      </HStack>
    </>
  );
}

/**
 * Passed to TopNavBar as a component rather than an element, so it fetches its own translation and
 * navigation through hooks.
 */
function FindYourCrewButton() {
  const t = useT();
  const linkTo = useMixedLinkTo();
  return (
    <Button
      variant="link"
      size="sm"
      gap={6}
      hitSlop={4}
      onPress={() => linkTo(`/${Routes.socialOnboarding}`)}
    >
      <ButtonText>{t('Find friends')}</ButtonText>
      <ButtonIcon as={icons.custom.ActionAddCircleFilled} />
    </Button>
  );
}
