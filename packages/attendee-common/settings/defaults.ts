/**
 * What a build can set. These values serve the simulator and the tests: the names are reserved and lead
 * nowhere, and the keys open nothing. Hosts are written with their scheme and without a slash at the end.
 */
export const defaults = {
  /** The maker's web site in each environment. Most satellite services live behind it. */
  webHosts: {
    dev: 'https://www.dev.quorvia.example',
    qa: 'https://www.qa.quorvia.example',
    stag: 'https://www.stag.quorvia.example',
    prod: 'https://www.quorvia.example',
  },
  /** The production web site of single countries. */
  regionalWebHosts: {
    germany: 'https://www.de.quorvia.example',
    spain: 'https://www.es.quorvia.example',
    mexico: 'https://www.mx.quorvia.example',
    france: 'https://www.fr.quorvia.example',
    italy: 'https://www.it.quorvia.example',
    netherlands: 'https://www.nl.quorvia.example',
    brazil: 'https://www.br.quorvia.example',
    portugal: 'https://www.pt.quorvia.example',
  },
  /** The platform's public API, for the few calls that do not go through the host application. */
  apiHosts: {
    qa: 'https://api.qa.quorvia.example',
    prod: 'https://api.quorvia.example',
  },
  /** Polled on iOS to tell whether the internet is reachable: an https URL of the platform, of any status. */
  reachabilityUrl: 'https://api.quorvia.example/',
  /** The search service in natural language. */
  searchHosts: {
    qa: 'https://search.qa.quorvia.example',
    prod: 'https://search.quorvia.example',
  },
  /** Links that open the app where it is installed. */
  appLinkHost: 'https://app.quorvia.example',
  /** Of addresses that open this app, such as those in notifications; without the colon. */
  appSchemes: ['quorvia'],
  assetHost: 'https://assets.quorvia.example',
  /** The help centre's article on where to find one's tickets. */
  findTicketsArticle: 'https://www.quorvia.example/help/find-your-tickets',
  /** Its article on whether fees are refunded: a path on the web site of the environment. */
  refundableFeeArticle: '/help/en-us/articles/548304/is-the-quorvia-fee-refundable/',
  /** With it, guests read guides and search. Twenty capital letters and digits. */
  guestAccessToken: 'SIMULATEDGUESTTOKEN0',
  /** Six digits that pass the check of a phone number in test builds; empty for none. */
  testVerificationCode: '',
  heap: {
    host: 'https://heap.example',
    appIds: { prod: 'simulated-heap-prod', test: 'simulated-heap-test' },
  },
  places: {
    host: 'https://places.example',
    key: 'simulated-places-key',
  },
  translations: {
    host: 'https://translations.example',
    token: '1/0000000000000000000000000000000000000000',
  },
  sprig: {
    environmentIds: { release: 'simulatedRel', other: 'simulatedDev' },
  },
};
