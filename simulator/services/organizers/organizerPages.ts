/*
 * Keeps the links and descriptions that organizers give of themselves, apart from their other
 * facts. They are written under the keys of `organizers`, then indexed by public id, which is what
 * the routes have at hand. An organizer without an entry gets an empty page rather than an error.
 */
import { organizers } from './organizers';

/** What an organizer tells of itself on its page. It is free to write anything, harmful markup too. */
interface OrganizerPage {
  twitter?: string;
  facebook?: string;
  website?: string;
  /** HTML */
  description?: string;
}

const PAGES: Partial<Record<keyof typeof organizers, OrganizerPage>> = {
  harbour: {
    twitter: '@harbournights',
    facebook: 'harbournightscollective',
    website: 'https://harbour-nights.example/program',
    description: `
      <h2>Music where the ships used to load</h2>
      <p>We are <strong>eleven volunteers</strong> who put stages between the cranes. Every concert ends in time
      for the <em>last ferry</em>.</p>
      <ul><li>All piers are step-free</li><li>Children under 12 come in free</li></ul>
      <p>Read <a href="https://harbour-nights.example/house-rules">our house rules</a>, or write to
      <a href="mailto:hello@harbour-nights.example">hello@harbour-nights.example</a>.</p>`,
  },
  boilerHouse: {
    twitter: 'https://x.com/boilerhouse',
    description: '<p>A quintet, a low ceiling and a bar that stays open.</p>',
  },
  openStudio: {
    facebook: 'https://www.facebook.com/openstudio',
    description: '<p>Clay, paint and patient teachers.<br>No experience needed.</p>',
  },
  /** Tries to run scripts wherever its texts are shown. */
  lowEnd: {
    website: 'javascript:document.title="harmed"',
    description: `
      <p onclick="document.title='harmed'">Bass you can feel in your knees.</p>
      <script>document.title = 'harmed'</script>
      <img src="/no-such-picture" onerror="document.title='harmed'">
      <iframe src="javascript:parent.document.title='harmed'"></iframe>
      <p><a href="javascript:document.title='harmed'">Dress code</a></p>`,
  },
  longTable: {
    website: 'the-long-table.example',
    description: '<p>Forty seats, one menu.</p>',
  },
  stillPoint: { website: 'HTTPS://still-point.example' },
};

/**
 * `Object.entries` widens the keys to strings; the cast holds because the type of `PAGES` admits
 * only keys of `organizers`.
 */
const pagesById = new Map(
  Object.entries(PAGES).map(([key, page]) => [organizers[key as keyof typeof organizers].id, page]),
);

export const pageOfOrganizer = (id: string): OrganizerPage => pagesById.get(id) ?? {};
