/*
 * Shows the first page of the report flow, which explains what can be reported, links to the
 * guidelines and leads on to the form. It sends nothing itself.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { fireAndForget, openAddress, useT } from 'attendee-common';
import { settings } from 'attendee-common/settings';
import { Text } from 'pellucine';
import { ReportAdPage } from './ReportAdPage';
import type { ReportAdRoutes } from './ReportAdRoutes';

export function ReportAdInfo({ navigation }: NativeStackScreenProps<ReportAdRoutes, 'ReportAdInfo'>) {
  const t = useT();
  // An element rather than a string, so that each translation can place the link where its
  // sentence needs it.
  const link = (
    <Text accessibilityRole="link" textDecorationLine="underline" onPress={openGuidelines}>
      {t('Ad guidelines')}
    </Text>
  );

  // The form is opened without params here, because it gets the ad from the `initialParams` that
  // `ReportAdScreen` sets.
  return (
    <ReportAdPage
      heading={t('Report this ad')}
      buttonTitle={t('Start report')}
      onButtonPress={() => navigation.navigate('ReportAdForm')}
    >
      <Text>
        {t(
          'If this ad seems like it violates our {link} for prohibited content, report it, and we’ll take a look.',
          { link },
        )}
      </Text>
      <Text>
        {t(
          'If someone is in danger because of an event listing, contact your local law enforcement agency for help.',
        )}
      </Text>
    </ReportAdPage>
  );
}

function openGuidelines() {
  fireAndForget('Could not open the ad guidelines', () =>
    openAddress(`${settings.webHosts.prod}/l/ad-content-guidelines/`),
  );
}
