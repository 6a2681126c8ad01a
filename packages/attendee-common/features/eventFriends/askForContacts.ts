import { onSessionChange } from '../../account/accountScope';
import { UserProfileModule } from '../../userProfile/UserProfileModule';

let unanswered: Promise<boolean | null> | undefined;

/** Whether the user has shared contacts. Cards that appear together share one call to the host. */
export function askForContacts(): Promise<boolean | null> {
  if (!unanswered) {
    const call = UserProfileModule.hasContacts().finally(() => {
      if (unanswered === call) unanswered = undefined;
    });
    unanswered = call;
  }
  return unanswered;
}

onSessionChange(() => {
  unanswered = undefined;
});
