/*
 * Lists the notification channels in three sections, each with a heading and one switch per
 * channel. The list is split by channel type here, and each cell then hands its channel to
 * `useChannelSwitch`, which holds the position and saves changes. Nothing is passed back up: a
 * cell takes on a position from outside only by being mounted anew.
 */
import { useLineLimit, useT } from 'attendee-common';
import { Divider, HStack, Switch, Text, VStack } from 'pellucine';
import { Fragment } from 'react';
import type { NotificationChannel } from '../../data/notificationPreferences/getNotificationChannels';
import { NotificationChannelType } from '../../data/notificationPreferences/getNotificationChannelType';
import { useChannelSwitch } from './useChannelSwitch';

export function NotificationPreferencesCells({ channels }: { channels: NotificationChannel[] }) {
  const t = useT();
  // Keeps the order of the channels within a section. A channel with another type, or with none,
  // isn't shown.
  const ofType = (wanted: NotificationChannelType) => channels.filter(({ type }) => type === wanted);
  return (
    <VStack space="lg" px="$4">
      <NotificationPreferencesSection
        title={t('Friends')}
        channels={ofType(NotificationChannelType.FRIENDS_PUSH)}
      />
      <NotificationPreferencesSection
        title={t('Activity')}
        channels={ofType(NotificationChannelType.ACTIVITY_PUSH)}
      />
      <NotificationPreferencesSection
        title={t('Email notifications')}
        channels={ofType(NotificationChannelType.EMAIL)}
      />
    </VStack>
  );
}

interface SectionProps {
  title: string;
  channels: NotificationChannel[];
}

/**
 * Dividers go between the cells only: three channels get two. Without channels the heading still
 * shows.
 */
function NotificationPreferencesSection({ title, channels }: SectionProps) {
  return (
    <VStack>
      <Text accessibilityRole="header" size="lg" fontFamily="$medium" $android-fontFamily="$bold">
        {title}
      </Text>
      {channels.map((channel, index) => (
        <Fragment key={channel.id}>
          {index > 0 && <Divider />}
          {/* The key resets the switch when a refetch brings another position. */}
          <NotificationPreferencesCell key={String(channel.isActive)} channel={channel} />
        </Fragment>
      ))}
    </VStack>
  );
}

/**
 * The hook reads `isActive` into its state on mount only. When a refetch turns it from true to
 * false, the key changes from "true" to "false" and a new cell starts with off.
 */
function NotificationPreferencesCell({ channel }: { channel: NotificationChannel }) {
  const { isOn, toggle } = useChannelSwitch(channel);
  return (
    <HStack alignItems="center" justifyContent="space-between" space="md" minHeight="$12">
      <Text flex={1} numberOfLines={useLineLimit(1)}>
        {channel.title}
      </Text>
      <Switch accessibilityLabel={channel.title} trackColor={TRACK_COLOR} value={isOn} onToggle={toggle} />
    </HStack>
  );
}

/** The kit's own colour for "off" can't be told from the screen behind it on Android. */
const TRACK_COLOR = { false: '$lightBorderBase', true: '$lightActionBase' } as const;
