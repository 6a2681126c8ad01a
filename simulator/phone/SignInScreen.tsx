/*
 * Offers one button for each person and, after a choice, carries on with what led to the sign-in.
 * The params may name an event to bookmark or an organizer to follow, and the path may ask for
 * onboarding. Closing the screen without a choice does none of this.
 */
import { host } from '../host';
import { type Person, people } from '../services';
import type { NativeScreenProps } from './NativeScreen';

/** The host's sign-in, shortened to picking a person. */
export function SignInScreen({ identifier, path, params }: NativeScreenProps) {
  const signIn = (person: Person) => {
    host.signIn(person);
    finishWhatWasBegun(params);
    host.navigation.close(identifier);
    // Onboarding opens after this screen has closed, and only when the path holds exactly this
    // text.
    if (path.includes('forceSocialOnboarding=true')) {
      host.navigation.openRoot('OnBoarding', { showSocialOnboardingOnly: true });
    }
  };

  return (
    <section className="native-screen" aria-label="Sign in">
      <h1>Sign in</h1>
      {Object.values(people).map(person => (
        <button key={person.id} type="button" onClick={() => signIn(person)}>
          {person.name}
        </button>
      ))}
      <button type="button" onClick={() => host.navigation.close(identifier)}>
        Close
      </button>
    </section>
  );
}

/** A signed-out user who pressed a heart or "Follow" gets that done by signing in. */
function finishWhatWasBegun({ bookmarkEvent, followCreator }: Record<string, unknown>) {
  const { bookmarks, followedOrganizers } = host.state;
  // Either param may be missing; its id is then undefined and its step is skipped.
  const event = (bookmarkEvent as { id: string } | undefined)?.id;
  const organizer = (followCreator as { id: string } | undefined)?.id;
  // An id that is already in the list isn't added twice, and the setter gets a new array instead
  // of a changed one.
  if (event && !bookmarks.includes(event)) host.setBookmarks([...bookmarks, event]);
  if (organizer && !followedOrganizers.includes(organizer)) {
    host.setFollowedOrganizers([...followedOrganizers, organizer]);
  }
}
