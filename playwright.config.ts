import { defineConfig } from '@playwright/test';
import type { PhoneOptions } from './e2e/phone';
import { findChromium } from './scripts/chromium.mjs';
import { buildSimulator, port, serveSimulator } from './scripts/playwright/simulatorServer.mjs';

/** SIMULATOR names a running one, such as the dev server. */
const running = process.env.SIMULATOR;

export default defineConfig<PhoneOptions>({
  testDir: 'e2e',
  testMatch: '*.journey.ts',
  outputDir: `test-results/${port}`,
  fullyParallel: true,
  forbidOnly: true,
  retries: 0,
  timeout: 60_000,
  expect: { timeout: 15_000 },
  reporter: [['list'], ['./scripts/playwright/summaryReporter.ts']],
  projects: [
    { name: 'ios', use: { platform: 'ios' } },
    { name: 'android', use: { platform: 'android' } },
  ],
  use: {
    baseURL: running ?? `http://127.0.0.1:${port}`,
    // One page a worker. isolation.journey.ts checks that a journey leaves nothing on it for the next.
    reuseContext: true,
    viewport: { width: 390, height: 780 },
    locale: 'en-US',
    timezoneId: 'America/Los_Angeles',
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath: findChromium(),
      // Most people's browsers show them.
      ignoreDefaultArgs: ['--hide-scrollbars'],
      args: [
        '--disable-gpu',
        '--disable-quic',
        '--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE 127.0.0.1',
        // The limit follows the machine's memory, and a page that serves many journeys grew to 1 GB, nearly all garbage.
        '--js-flags=--max-old-space-size=256',
      ],
    },
  },
  webServer: running
    ? undefined
    : {
        command: process.env.SIMULATOR_IS_BUILT ? serveSimulator : `${buildSimulator} && ${serveSimulator}`,
        url: `http://127.0.0.1:${port}`,
        timeout: 120_000,
      },
});
