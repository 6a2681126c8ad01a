import { useT } from 'attendee-common';
import { Divider, HStack, Switch, Text, VStack } from 'pellucine';
import { Fragment } from 'react';
import type { NotificationChannel } from './channels/getNotificationChannels';
import { NotificationChannelType } from './channels/getNotificationChannelType';
import { useChannelSwitch } from './channels/useChannelSwitch';

export function NotificationPreferencesCells({ channels }: { channels: NotificationChannel[] }) {
  const t = useT();
  const ofType = (wanted: NotificationChannelType) => channels.filter(({ type }) => type === wanted);
  return (
    <VStack space="lg" px="$4">
      <Section title={t('Friends')} channels={ofType(NotificationChannelType.FRIENDS_PUSH)} />
      <Section title={t('Activity')} channels={ofType(NotificationChannelType.ACTIVITY_PUSH)} />
      <Section title={t('Email notifications')} channels={ofType(NotificationChannelType.EMAIL)} />
    </VStack>
  );
}

function Section({ title, channels }: { title: string; channels: NotificationChannel[] }) {
  return (
    <VStack>
      <Text accessibilityRole="header" size="lg" fontFamily="$medium" $android-fontFamily="$bold">
        {title}
      </Text>
      {channels.map((channel, index) => (
        <Fragment key={channel.id}>
          {index > 0 && <Divider />}
          <NotificationPreferencesCell channel={channel} />
        </Fragment>
      ))}
    </VStack>
  );
}

function NotificationPreferencesCell({ channel }: { channel: NotificationChannel }) {
  const { isOn, toggle } = useChannelSwitch(channel);
  return (
    <HStack alignItems="center" justifyContent="space-between" space="md" minHeight="$12">
      <Text flex={1} numberOfLines={1}>
        {channel.title}
      </Text>
      <Switch accessibilityLabel={channel.title} value={isOn} onToggle={toggle} />
    </HStack>
  );
}
