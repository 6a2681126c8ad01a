export interface Person {
  id: string;
  name: string;
  email: string;
  token: string;
  /** Whether they shared their contacts with the social graph; null while that can't be told. */
  hasContacts: boolean | null;
}

const person = (id: string, name: string, hasContacts: boolean | null): Person => ({
  id,
  name,
  email: `${name.split(' ')[0]?.toLowerCase()}@example.com`,
  token: `token-${id}`,
  hasContacts,
});

/** The people who can sign in. */
export const people = {
  /** One order for every case that the ticket screens tell apart, and two pages of past ones. */
  maya: person('300100', 'Maya Lindqvist', true),
  /** Two plain orders ahead and one behind. */
  jonas: person('300200', 'Jonas Okafor', false),
  /** Has never bought a ticket. */
  noor: person('300300', 'Noor Haddad', null),
  /** 200 orders ahead and 1,000 behind. */
  viktor: person('300400', 'Viktor Almeida', true),
};
