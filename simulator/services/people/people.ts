export interface Person {
  id: string;
  name: string;
  email: string;
  token: string;
}

const person = (id: string, name: string, email: string): Person => ({
  id,
  name,
  email,
  token: `token-${id}`,
});

/** The people who can sign in. Their orders are in `orders/`. */
export const people = {
  /** One order for every case that the ticket screens know. */
  maya: person('300100', 'Maya Lindqvist', 'maya@example.com'),
  /** A quiet account with two plain orders. */
  jonas: person('300200', 'Jonas Okafor', 'jonas@example.com'),
  /** Has never bought a ticket. */
  noor: person('300300', 'Noor Haddad', 'noor@example.com'),
  /** 200 recent orders and 1,000 past ones. */
  viktor: person('300400', 'Viktor Almeida', 'viktor@example.com'),
};
