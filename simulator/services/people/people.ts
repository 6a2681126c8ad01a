export interface Person {
  id: string;
  name: string;
  email: string;
  token: string;
  /** What makes this user worth choosing, for the simulator's panel. */
  about: string;
  /** Whether they shared their contacts with the social graph; null while that can't be told. */
  hasContacts: boolean | null;
}

const person = (id: string, name: string, hasContacts: boolean | null, about: string): Person => ({
  id,
  about,
  name,
  email: `${name.split(' ')[0]?.toLowerCase()}@example.com`,
  token: `token-${id}`,
  hasContacts,
});

/** The people who can sign in. */
export const people = {
  maya: person('300100', 'Maya Lindqvist', true, 'every kind of ticket, friends and requests'),
  jonas: person('300200', 'Jonas Okafor', false, 'three plain orders, contacts not shared'),
  noor: person('300300', 'Noor Haddad', null, 'a new user without tickets or friends'),
  viktor: person('300400', 'Viktor Almeida', true, '1,200 orders, one friend'),
};
