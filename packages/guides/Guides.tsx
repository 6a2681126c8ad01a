/*
 * Sets up the root of the guides: theme, navigation container, bookmarks and a stack of three
 * screens. The start route is built from a guide ID if there is one, and is otherwise the link
 * that was passed in. The container resolves routes against the linking table. Screens are fetched
 * through `getComponent`, so each is looked up when it is first needed.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { EventBookmarksProvider, type FeatureRootProps, MixedNavigationContainer } from 'attendee-common';
import { ThemeProvider } from 'pellucine';
import { ProfileScreen } from './authorProfile/ProfileScreen';
import { ErrorScreen } from './ErrorScreen';
import type { GuidesRoutes } from './GuidesRoutes';
import { GuideScreen } from './guide/GuideScreen';
import { GuideView } from './guide/GuideView';

interface Props extends FeatureRootProps {
  /** Takes precedence over `initialRoute`. */
  guideId?: string;
  /**
   * Used only together with `guideId`; a link in `initialRoute` carries its own view.
   */
  initialView?: string;
}

const Stack = createNativeStackNavigator<GuidesRoutes>();

export function Guides({ guideId, initialView, initialRoute, identifier }: Props) {
  return (
    <ThemeProvider>
      <MixedNavigationContainer
        linking={LINKING}
        initialRoute={guideId ? guideRoute(guideId, initialView) : initialRoute}
        identifier={identifier}
        fullScreenPages={FULL_SCREEN_PAGES}
      >
        <EventBookmarksProvider identifier={identifier ?? ''}>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="Guide" getComponent={() => GuideScreen} options={transition} />
            <Stack.Screen name="Profile" getComponent={() => ProfileScreen} options={transition} />
            <Stack.Screen name="Error" getComponent={() => ErrorScreen} options={{ animation: 'none' }} />
          </Stack.Navigator>
        </EventBookmarksProvider>
      </MixedNavigationContainer>
    </ThemeProvider>
  );
}

/** "Checkout" has no screen here, so its links go to the host. */
const LINKING = {
  prefixes: [],
  config: { screens: { Guide: 'guide/:guideId', Profile: 'guide/profile/:profileId', Checkout: 'checkout' } },
};

/**
 * Names all three screens of the stack; a new screen that fills the page has to be added here as
 * well.
 */
const FULL_SCREEN_PAGES: (keyof GuidesRoutes)[] = ['Guide', 'Profile', 'Error'];

/**
 * Builds a path that fits the `guide/:guideId` pattern. The ID "a/b" becomes "guide/a%2Fb";
 * unencoded, its slash would split it into two segments and the pattern wouldn't match.
 */
function guideRoute(guideId: string, initialView: string | undefined) {
  const path = `guide/${encodeURIComponent(guideId)}`;
  // Only a value of `GuideView` gets into the query, as the view comes from outside as a plain
  // string.
  if (Object.values(GuideView).some(view => view === initialView))
    return `${path}?initialView=${initialView}`;
  // A missing or empty view is no error and gives the bare path. An unknown one is logged, and the
  // guide still opens.
  if (initialView) console.error('Invalid intialView was provided, falling back to default');
  return path;
}

/**
 * Slides by default, also for a route without parameters. The error screen's retry sets
 * `disableAnimation` to swap screens at once.
 */
const transition = ({ route }: { route: { params?: { disableAnimation?: boolean } } }) =>
  ({ animation: route.params?.disableAnimation ? 'none' : 'slide_from_right' }) as const;
