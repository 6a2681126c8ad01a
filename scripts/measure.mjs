// Builds the measuring pages and prints a line for each figure: its name, its limit, and how many times as long ours
// takes as the same in plain React Native, a full list as an empty one, or a later page as an early one.
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { chromium } from '@playwright/test';
import { build, preview } from 'vite';
import { findChromium } from './chromium.mjs';

/** Each compares two candidates of `simulator/measure`: in a fresh page each time, or in one that has warmed up. */
const figures = [
  { name: 'kit-first', ours: 'kitRows', plain: 'plainRows', limit: 1.2, fresh: true },
  { name: 'kit-later', ours: 'kitRows', plain: 'plainRows', limit: 1.2, fresh: false },
  { name: 'event-card', ours: 'eventCards', plain: 'plainCards', limit: 1.4, fresh: false },
];

const FIRST_TICKET = 'Late Night Jazz at the Boiler House, No. 1';

const outDir = mkdtempSync(join(tmpdir(), 'measure-'));
await build({
  logLevel: 'error',
  // The simulator's font scaling wraps every text in a component that a phone doesn't have, and skews the ratios.
  resolve: { alias: [{ find: '../device/fontScale', replacement: 'react-native-web' }] },
  build: {
    outDir,
    copyPublicDir: false,
    rolldownOptions: {
      input: ['index', 'tickets', 'contacts', 'results', 'feed', 'guide'].map(page =>
        resolve(`simulator/measure/${page}.html`),
      ),
    },
  },
});
const server = await preview({
  logLevel: 'error',
  build: { outDir },
  preview: { port: 0, strictPort: false },
});
const browser = await chromium.launch({
  executablePath: findChromium(),
  args: ['--disable-gpu'],
});

try {
  for (const { name, ours, plain, limit, fresh } of figures) {
    print(name, await (fresh ? inFreshPages : inOnePage)(ours, plain), limit);
  }
  print('tickets-from-cache', await ticketsFromCache(), 1.4);
  print('first-saved-ticket', await firstSavedTicket(), 1.1);
  print('contacts-longest-task', await contactsLongestTask(), 0.15);
  print('results-later-page', await resultsLaterPage(), 1.3);
  print('feed-from-cache', await feedFromCache(), 1.3);
  print('feed-scroll', await feedScroll(), 1.4);
  print('guide-open', await guideOpen(), 1.3);
} finally {
  await browser.close();
  await server.close();
  rmSync(outDir, { recursive: true });
}

function print(name, ratio, limit) {
  console.log(`${name} ${ratio.toFixed(2)} (at most ${limit})`);
}

function inFreshPages(ours, plain) {
  return medianRatio(11, ours, plain, async name => {
    const page = await openPage();
    const time = await page.timeToShow(name);
    await page.close();
    return time;
  });
}

async function inOnePage(ours, plain) {
  const page = await openPage();
  await medianRatio(8, ours, plain, page.timeToShow);
  const ratio = await medianRatio(25, ours, plain, page.timeToShow);
  await page.close();
  return ratio;
}

/** How long the first of 200 stored tickets takes to show, while the platform answers nothing, over an empty list. */
async function ticketsFromCache() {
  const phones = {
    viktor: await phoneWithTickets({ upcoming: 100, past: 100 }),
    noor: await browser.newContext(),
  };
  return medianRatio(15, 'viktor', 'noor', async person => {
    const page = await startTickets(phones[person], person);
    if (person === 'viktor') await page.evaluate(() => window.silencePlatform());
    const text = person === 'viktor' ? FIRST_TICKET : "Your schedule's pretty open";
    const time = await page.workFor(() => page.evaluate(awaited => window.openTickets(awaited), text));
    await page.close();
    return time;
  });
}

/** The same for the first of 50 upcoming tickets with 1,000 past ones, over 50 alone; at most 1.1. */
async function firstSavedTicket() {
  const phones = {
    old: await phoneWithTickets({ upcoming: 50, past: 1000 }),
    new: await phoneWithTickets({ upcoming: 50, past: 0 }),
  };
  return medianRatio(15, 'old', 'new', async age => {
    const page = await startTickets(phones[age], 'viktor');
    await page.evaluate(() => window.silencePlatform());
    // Between two marks: `workFor` would include the past tickets, which are read as soon as the first one shows.
    const marks = await page.marksOf(() =>
      page.evaluate(awaited => window.openTickets(awaited), FIRST_TICKET),
    );
    await page.close();
    return marks.shown - marks.open;
  });
}

async function phoneWithTickets(stored) {
  const phone = await browser.newContext();
  const page = await startTickets(phone, 'viktor');
  await page.evaluate(count => window.storeTickets(count), stored);
  await page.close();
  return phone;
}

async function startTickets(phone, person) {
  const page = await openPage(phone, 'tickets.html');
  await page.evaluate(name => window.startApp(name), person);
  return page;
}

/** The longest task of a background sync of 10,000 contacts over the sum of its tasks; at most 0.15. */
async function contactsLongestTask() {
  const ratios = [];
  for (let run = 0; run < 5; run++) {
    const page = await openPage(browser, 'contacts.html');
    await page.evaluate(count => window.prepareContacts(count), 10_000);
    const tasks = await page.tasksOf(() => window.syncContacts());
    const uploaded = await page.evaluate(() => window.uploadedContacts());
    if (uploaded !== 10_000) throw new Error(`The sync uploaded ${uploaded} contacts`);
    ratios.push(Math.max(...tasks) / tasks.reduce((sum, task) => sum + task));
    await page.close();
  }
  return ratios.sort((a, b) => a - b)[2];
}

/** How long the tenth page of search results takes to add, over the second; at most 1.3. */
async function resultsLaterPage() {
  const phone = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await openPage(phone, 'results.html');
  const times = { 2: [], 10: [] };
  for (let search = 0; search < 12; search++) {
    await page.evaluate(() => window.openResults());
    for (let number = 2; number <= 10; number++) {
      await page.evaluate(() => window.reachEnd());
      const time = await page.workFor(() => page.evaluate(() => window.addPage()));
      times[number]?.push(time);
    }
  }
  await phone.close();
  // The fastest of each: cold code, the spinner's frames and the cards' timers only ever add to a time.
  return Math.min(...times[10]) / Math.min(...times[2]);
}

/** How long the first card of a cached feed of 300 events takes to show, over one of 3; at most 1.3. */
async function feedFromCache() {
  const phones = { 300: await phoneWithFeed(300), 3: await phoneWithFeed(3) };
  const ratio = await medianRatio(11, 300, 3, async count => {
    const page = await startDiscover(phones[count]);
    const time = await page.workFor(() => page.evaluate(() => window.openFeed('Discovery')));
    await page.close();
    return time;
  });
  for (const phone of Object.values(phones)) await phone.close();
  return ratio;
}

/** How long scrolling through that feed takes, over the same cards in a bare FlashList; at most 1.4. */
async function feedScroll() {
  const phone = await phoneWithFeed(300);
  const page = await startDiscover(phone);
  const ratio = await medianRatio(9, 'Discovery', 'BareFeed', async root => {
    await page.evaluate(name => window.openFeed(name), root);
    const time = await page.scriptFor(() => page.evaluate(count => window.scrollFeed(count), 300));
    await page.evaluate(() => window.closeFeed());
    return time;
  });
  await phone.close();
  return ratio;
}

async function phoneWithFeed(count) {
  const phone = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await startDiscover(phone);
  await page.evaluate(events => window.cacheFeed(events), count);
  await page.close();
  return phone;
}

async function startDiscover(phone) {
  const page = await openPage(phone, 'feed.html');
  await page.evaluate(() => window.startDiscover());
  return page;
}

/** From the response to the first event of a guide with 200 events, over one with 5; at most 1.3. */
async function guideOpen() {
  const phone = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await openPage(phone, 'guide.html');
  // Between two marks: `workFor` would include the rows that the list adds below the screen afterwards.
  const timeToOpen = async eventCount => {
    await page.evaluate(count => window.requestGuide(count), eventCount);
    const marks = await page.marksOf(() => page.evaluate(() => window.showFirstEvent()));
    return marks['first event'] - marks.response;
  };
  await medianRatio(5, 200, 5, timeToOpen);
  // An opening takes some 20 ms, so single pairs scatter widely on a busy machine.
  const ratio = await medianRatio(75, 200, 5, timeToOpen);
  await phone.close();
  return ratio;
}

/** Takes both times right after each other, the first one in turns, so that each pair meets the same conditions. */
async function medianRatio(pairs, ours, plain, timeOf) {
  const ratios = [];
  for (let pair = 0; pair < pairs; pair++) {
    const times = {};
    for (const name of pair % 2 ? [ours, plain] : [plain, ours]) times[name] = await timeOf(name);
    ratios.push(times[ours] / times[plain]);
  }
  return ratios.sort((a, b) => a - b)[pairs >> 1];
}

async function openPage(context = browser, file = '') {
  const page = await context.newPage();
  const session = await page.context().newCDPSession(page);
  // Counts what the page's own thread works: other work on the machine hardly shows in it.
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  await page.goto(`${server.resolvedUrls.local[0]}measure/${file}`);

  const readMetrics = async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return Object.fromEntries(metrics.map(({ name, value }) => [name, value]));
  };
  /** Without the browser's layout, which is the same for both and would hide a part of the difference. */
  const workedFor = async () => {
    const { TaskDuration, LayoutDuration, RecalcStyleDuration } = await readMetrics();
    return TaskDuration - LayoutDuration - RecalcStyleDuration;
  };
  const workFor = async action => {
    const before = await workedFor();
    await action();
    return (await workedFor()) - before;
  };
  return {
    workFor,
    /** Only the script's time: painting hundreds of frames would hide the difference. */
    async scriptFor(action) {
      const before = await readMetrics();
      await action();
      return (await readMetrics()).ScriptDuration - before.ScriptDuration;
    },
    /** The thread time of each task that the page runs during the action. */
    async tasksOf(action) {
      await browser.startTracing(page, {
        categories: ['devtools.timeline', 'disabled-by-default-devtools.timeline'],
      });
      await page.evaluate(() => console.timeStamp('page thread'));
      await page.evaluate(action);
      const { traceEvents } = JSON.parse(String(await browser.stopTracing()));
      const { pid, tid, ts } = traceEvents.find(({ args }) => args?.data?.message === 'page thread');
      return traceEvents
        .filter(event => event.name === 'RunTask' && event.pid === pid && event.tid === tid && event.ts > ts)
        .map(({ tdur = 0 }) => tdur);
    },
    /** The page's thread time at each `console.timeStamp` of the action, by its label. */
    async marksOf(action) {
      await browser.startTracing(page, { categories: ['devtools.timeline'] });
      await action();
      const { traceEvents } = JSON.parse(String(await browser.stopTracing()));
      const marks = traceEvents.filter(({ name }) => name === 'TimeStamp');
      return Object.fromEntries(marks.map(({ args, tts }) => [args.data.message, tts]));
    },
    async timeToShow(name) {
      const time = await workFor(() => page.evaluate(candidate => window.show(candidate), name));
      await page.evaluate(() => window.clear());
      return time;
    },
    evaluate: (action, argument) => page.evaluate(action, argument),
    close: () => page.close(),
  };
}
