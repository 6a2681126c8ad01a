/*
 * Shows whole screens and their top bars inside navigation stacks of a fixed height, both as the
 * first screen and as a pushed one. The buttons do no real work: sharing and retrying call the
 * host's present with a title, so a press can be noticed.
 */
import { ErrorScreen, ScrollViewWithTopNavBar, TopNavBar, TopNavBarIcon } from 'attendee-common';
import { icons, Text } from 'pellucine';
import { host } from '../host';
import { events } from '../services';
import { Specimen, Specimens } from './Specimens';
import { Stack } from './Stack';

/**
 * Handed to the bars as a function and not as an element, so that a bar can create it itself.
 * Listing it twice gives two buttons.
 */
const share = () => (
  <TopNavBarIcon
    icon={icons.custom.ActionShare}
    accessibilityLabel="Share"
    accessibilityHint=""
    onPress={() => host.present('Share', {})}
  />
);

/**
 * The error screen gets a route and a navigation object made by hand, with just what is written
 * here. Closing and going back do nothing, and the state has a single route. The cast to never
 * lets this short state pass for the full type.
 */
export function ScreensSection() {
  return (
    <>
      <Specimens title="Top bar">
        <Specimen name="first screen">
          <Stack height={56}>
            <TopNavBar title="Notifications" rightContent={[share]} />
          </Stack>
        </Specimen>
        <Specimen name="pushed screen">
          <Stack height={56} isPushed>
            <TopNavBar title="Notifications" rightContent={[share, share]} />
          </Stack>
        </Specimen>
      </Specimens>
      <Specimens title="Page with a top bar">
        <Specimen name="first screen">
          <Stack height={480}>
            <ScrollViewWithTopNavBar title="Collections">{texts}</ScrollViewWithTopNavBar>
          </Stack>
        </Specimen>
        <Specimen name="pushed screen, with a sticky header">
          <Stack height={480} isPushed>
            <ScrollViewWithTopNavBar
              title="Manage notifications"
              collapsedTitle="Manage notifications"
              rightContent={[share]}
              stickyHeader={
                <Text px="$4" py="$2" bg="$bgLightRaised">
                  This week
                </Text>
              }
            >
              {texts}
            </ScrollViewWithTopNavBar>
          </Stack>
        </Specimen>
      </Specimens>
      <Specimens title="Error">
        <Specimen name="with a close button">
          <Stack height={700}>
            <ErrorScreen
              route={{ params: { close: () => {}, retry: () => host.present('Trying again', {}) } }}
              navigation={{ goBack() {}, getState: () => ({ routes: [{ name: 'Gallery' }] }) as never }}
            />
          </Stack>
        </Specimen>
      </Specimens>
    </>
  );
}

/**
 * Built once when the module loads, and used by both scrolling pages. It may stand below the
 * component, which reads it only when it renders. The ids are keys, so they have to differ.
 */
const texts = Object.values(events).map(({ id, title, summary }) => (
  <Text key={id} px="$4" py="$2">
    {`${title}. ${summary}`}
  </Text>
));
