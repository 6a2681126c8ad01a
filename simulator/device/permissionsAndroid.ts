/**
 * Keeps two records by permission name: the answer that the next request will get, and the grants
 * in force. A request reads the first and may add to the second, while a check looks only at the
 * second.
 */
type Answer = 'granted' | 'denied' | 'never_ask_again';

const answers = new Map<string, Answer>();
const granted = new Set<string>();

/** Runtime permissions of the simulated phone: granted when asked, unless the controls refuse. */
export const PermissionsAndroid = {
  PERMISSIONS: {
    ACCESS_FINE_LOCATION: 'android.permission.ACCESS_FINE_LOCATION',
    ACCESS_COARSE_LOCATION: 'android.permission.ACCESS_COARSE_LOCATION',
    CAMERA: 'android.permission.CAMERA',
    POST_NOTIFICATIONS: 'android.permission.POST_NOTIFICATIONS',
    READ_CONTACTS: 'android.permission.READ_CONTACTS',
  },
  RESULTS: { GRANTED: 'granted', DENIED: 'denied', NEVER_ASK_AGAIN: 'never_ask_again' } as const,
  check: async (permission: string) => granted.has(permission),
  async request(permission: string): Promise<Answer> {
    const answer = answers.get(permission) ?? 'granted';
    if (answer === 'granted') granted.add(permission);
    return answer;
  },
};

export function answerPermission(permission: string, answer: Answer) {
  answers.set(permission, answer);
  // A refusal takes back an earlier grant at once. The answer 'granted' adds nothing here, so
  // check stays false until the app requests the permission.
  if (answer !== 'granted') granted.delete(permission);
}
