import { TabPager, useStableCallback, useT } from 'attendee-common';
import { HStack } from 'pellucine';
import { type ComponentType, useEffect, useState } from 'react';
import { trackScreenView } from '../../telemetry/telemetry';
import { HEAP_SCREENS } from '../telemetry/heapEvents';
import { TabBarItem } from './TabBarItem';

export interface TabProps {
  showBadge: boolean;
  /** It has loaded, and has nothing to list. */
  isEmpty: boolean;
  /** Called each time the tab comes to the front with its notifications. */
  onRender: () => void;
  render: ComponentType;
}

interface Props {
  activityTabProps: TabProps;
  requestTabProps: TabProps;
  isLoading: boolean;
}

export function NotificationCenterTabView({ activityTabProps, requestTabProps, isLoading }: Props) {
  const t = useT();
  const [index, setIndex] = useState(0);
  const tabs = [
    {
      ...activityTabProps,
      title: t('Activity'),
      screen: HEAP_SCREENS.NOTIFICATION_CENTER_ACTIVITY_PAGE,
      contentDimension: 'has_notifications',
    },
    {
      ...requestTabProps,
      title: t('My friends'),
      screen: HEAP_SCREENS.NOTIFICATION_CENTER_REQUESTS_PAGE,
      contentDimension: 'has_requests',
    },
  ];

  const reportShownTab = useStableCallback(() => {
    const shown = tabs[index];
    if (!shown) return;
    shown.onRender();
    // The dot is still in `shown`, although `onRender` has just taken it away.
    trackScreenView({
      screen: shown.screen,
      customDimensions: {
        [shown.contentDimension]: String(!shown.isEmpty),
        has_badge: String(shown.showBadge),
      },
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: reports each tab that the user turns to
  useEffect(() => {
    if (!isLoading) reportShownTab();
  }, [index, isLoading, reportShownTab]);

  return (
    <>
      <HStack accessibilityRole="tablist" px="$4">
        {tabs.map(({ title, showBadge }, position) => (
          <TabBarItem
            key={title}
            title={title}
            showBadge={showBadge}
            isShown={position === index}
            onPress={() => setIndex(position)}
          />
        ))}
      </HStack>
      <TabPager
        index={index}
        onIndexChange={setIndex}
        pages={tabs.map(({ title, render: List }) => <List key={title} />)}
      />
    </>
  );
}
