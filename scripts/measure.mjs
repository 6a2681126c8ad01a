// Builds the measuring page and prints a line for each figure: its name, and how much longer ours takes than plain
// React Native. It counts the time that the page's own thread works, so other work on the machine changes little.
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { chromium } from '@playwright/test';
import { build, preview } from 'vite';
import { findChromium } from './chromium.mjs';

/** Each figure compares two candidates of `simulator/measure`, in fresh pages or in one page that has warmed up. */
const figures = [
  { name: 'kit-first', ours: 'kitRows', plain: 'plainRows', fresh: true },
  { name: 'kit-later', ours: 'kitRows', plain: 'plainRows', fresh: false },
];

const outDir = mkdtempSync(join(tmpdir(), 'measure-'));
await build({
  logLevel: 'error',
  build: { outDir, copyPublicDir: false, rolldownOptions: { input: resolve('simulator/measure/index.html') } },
});
const server = await preview({
  logLevel: 'error',
  build: { outDir },
  preview: { port: 0, strictPort: false },
});
const browser = await chromium.launch({
  executablePath: findChromium(),
  args: [
    '--headless',
    '--disable-gpu',
    '--no-first-run',
    ...(process.getuid?.() === 0 ? ['--no-sandbox'] : []),
  ],
});

try {
  for (const { name, ours, plain, fresh } of figures) {
    const [oursTime, plainTime] = await (fresh ? firstRender : laterRenders)(ours, plain);
    console.log(name, (oursTime / plainTime).toFixed(2));
    if (process.argv.includes('--times'))
      console.log(`  ${oursTime.toFixed(1)} ms, plain ${plainTime.toFixed(1)} ms`);
  }
} finally {
  await browser.close();
  await server.close();
  rmSync(outDir, { recursive: true });
}

async function firstRender(...names) {
  return alternating(names, 9, async name => {
    const page = await openPage();
    const time = await page.timeToShow(name);
    await page.close();
    return time;
  });
}

async function laterRenders(...names) {
  const page = await openPage();
  await alternating(names, 8, page.timeToShow);
  const medians = await alternating(names, 25, page.timeToShow);
  await page.close();
  return medians;
}

/** The median time of each name, taken in turns so that both meet the same conditions. */
async function alternating(names, rounds, timeOf) {
  const times = names.map(() => []);
  for (let round = 0; round < rounds; round++) {
    const turns = [...names.keys()];
    for (const index of round % 2 ? turns.reverse() : turns) times[index].push(await timeOf(names[index]));
  }
  return times.map(list => list.sort((a, b) => a - b)[list.length >> 1]);
}

async function openPage() {
  const page = await browser.newPage();
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  await page.goto(`${server.resolvedUrls.local[0]}measure/`);

  const workedFor = async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return metrics.find(metric => metric.name === 'TaskDuration').value * 1000;
  };
  return {
    async timeToShow(name) {
      const before = await workedFor();
      await page.evaluate(candidate => window.show(candidate), name);
      const time = (await workedFor()) - before;
      await page.evaluate(() => window.clear());
      return time;
    },
    close: () => page.close(),
  };
}
