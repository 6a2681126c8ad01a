import { onSessionChange, whileSameAccount } from '../../account/accountScope';
import { commonDataStore, useCommonData } from '../../commonDataStore/useCommonDataStore';
import { UserProfileModule } from '../../userProfile/UserProfileModule';

const HAS_CONTACTS = 'has-contacts';

/** Whether the user has shared contacts: the host's latest answer, for all cards. Null while nobody can tell. */
export const useHasContacts = () => useCommonData<boolean>(HAS_CONTACTS) ?? null;

/** Asks the host anew. Cards that appear together share one call. */
export function askForContacts(): Promise<void> {
  if (!unanswered) {
    const call = ask().finally(() => {
      if (unanswered === call) unanswered = undefined;
    });
    unanswered = call;
  }
  return unanswered;
}

let unanswered: Promise<void> | undefined;
onSessionChange(() => {
  unanswered = undefined;
});

async function ask() {
  const hasContacts = await whileSameAccount(UserProfileModule.hasContacts());
  // Null means that the host can't tell, as without a network. Its last answer stays then.
  const isNews = hasContacts !== null && hasContacts !== commonDataStore.get(HAS_CONTACTS);
  // A write of the same value would still render whoever calls `useCommonDataStore`.
  if (isNews) commonDataStore.set(HAS_CONTACTS, hasContacts);
}
