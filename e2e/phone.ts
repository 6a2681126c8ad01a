import { test as base, expect, type Locator, type Page } from '@playwright/test';
import type { LaunchOptions } from '../simulator/phone/launch';
import type { Simulator } from '../simulator/Simulator';

export { expect };

export interface PhoneOptions {
  platform: 'ios' | 'android';
}

export interface Start extends LaunchOptions {
  /** Lets `passTime` move the page's clock. Between such calls it runs at normal speed. */
  clock?: boolean;
}

export interface FastTaps {
  interval: number;
  taps?: number;
  /** How late a busy phone handles each tap. */
  lag?: number;
  /** Where the finger hits the button, as a share of its height. */
  fromTop?: number;
}

/** What nervous users do, and what must not press anything that the first tap has opened. */
export const NERVOUS_TAPS: FastTaps[] = [
  { taps: 2, interval: 100 },
  { taps: 5, interval: 250 },
  { taps: 3, interval: 450 },
  { taps: 4, interval: 640 },
  { taps: 2, interval: 700, lag: 300 },
];

/** A journey begins with the app just installed, not yet started, and nobody signed in. */
export const test = base.extend<PhoneOptions & { phone: Phone }>({
  platform: ['ios', { option: true }],
  page: async ({ page }, use) => {
    await waitForNewScreens(page);
    await use(page);
  },
  phone: async ({ page, platform, baseURL }, use) => {
    const mishaps: string[] = [];
    page.on('pageerror', error => mishaps.push(String(error)));
    page.on('request', request => {
      const isOutside = /^http/.test(request.url()) && !request.url().startsWith(baseURL ?? '');
      if (isOutside) mishaps.push(`The page asked the network for ${request.url()}`);
    });
    await page.goto(`/?platform=${platform}&phone=idle`);
    const phone = new Phone(page, platform);
    await use(phone);
    expect(mishaps).toEqual([]);
    await phone.resumeClock();
  },
});

/** What has just opened takes no presses at first. Whatever a journey does with a locator waits until it does. */
async function waitForNewScreens(page: Page) {
  const newScreen = '[data-takes-no-presses]:not([inert] *)';
  const waitUntilItTakesPresses = async () => {
    await page.waitForFunction(selector => !document.querySelector(selector), newScreen);
  };
  await page.addLocatorHandler(page.locator(newScreen).first(), waitUntilItTakesPresses, {
    noWaitAfter: true,
  });
}

const MIN_CLOCK_STEP = 250;
const MAX_CLOCK_STEPS = 60;

export class Phone {
  private started?: Start;

  constructor(
    readonly page: Page,
    readonly platform: PhoneOptions['platform'],
  ) {}

  /** Starts the app. It finds the phone as earlier calls of `control` have left it. */
  async start(options: Start = {}) {
    if (this.started) throw new Error('The app is running already: use phone.restart()');
    this.started = options;
    if (options.clock) await this.page.clock.install();
    await this.launch(options);
  }

  /**
   * Ends the app and starts it again, on the tab or root of the first start unless told otherwise. The host keeps its
   * state, but not its overridden answers: `prepare` can override them before the app asks.
   */
  async restart(options: LaunchOptions = {}, prepare?: (simulator: Simulator) => void) {
    const { tab, root, props, probes } = this.running();
    await this.page.reload();
    if (prepare) await this.control(prepare);
    await this.launch({ tab, root, props, probes, ...options });
  }

  /** What the user sees, without the tab bar. */
  get screen(): Locator {
    return this.page.locator('[data-container]:not([inert])');
  }

  get tabBar(): Locator {
    return this.page.getByRole('tablist', { name: 'Host tabs' });
  }

  async tapTab(title: string) {
    this.running();
    await this.tabBar.getByRole('tab', { name: title }).click();
  }

  button(name: string): Locator {
    return this.screen.getByRole('button', { name, exact: true });
  }

  async press(name: string) {
    this.running();
    await this.button(name).click();
  }

  /** Taps on the same point of the button, whatever stands there by then. */
  async tapFast(name: string, { interval, taps = 2, lag = 0, fromTop = 0.5 }: FastTaps) {
    await this.button(name).hover();
    const box = (await this.button(name).boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
    const point = { x: box.x + box.width / 2, y: box.y + box.height * fromTop };
    const finger = await this.page.context().newCDPSession(this.page);
    const work = await this.page.evaluateHandle(milliseconds => {
      const end = new AbortController();
      const keepBusy = ({ timeStamp }: Event) => {
        while (performance.now() < timeStamp + milliseconds);
      };
      window.addEventListener('pointerdown', keepBusy, { capture: true, signal: end.signal });
      return end;
    }, lag);
    const start = Date.now();
    for (let tap = 0; tap < taps; tap++) {
      const time = start + tap * interval;
      // biome-ignore lint/suspicious/noPlaywrightWaitForTimeout: how soon the next tap comes is what counts
      await this.page.waitForTimeout(Math.max(0, time - Date.now()));
      for (const type of ['mousePressed', 'mouseReleased'] as const) {
        // With its exact time, which a busy machine would miss.
        const timestamp = time / 1000;
        await finger.send('Input.dispatchMouseEvent', {
          type,
          ...point,
          timestamp,
          button: 'left',
          clickCount: 1,
        });
      }
    }
    await finger.detach();
    await work.evaluate(end => end.abort());
  }

  async see(text: string | RegExp) {
    this.running();
    await expect(this.screen.getByText(text).filter({ visible: true }).first()).toBeVisible();
  }

  /** Pulls the shown list down to have it refreshed. */
  async pullDown() {
    const { x, y, width, height } = (await this.screen.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
    await this.page.mouse.move(x + width / 2, y + height / 2);
    await this.page.mouse.down();
    await this.page.mouse.move(x + width / 2, y + height / 2 + 150, { steps: 5 });
    await this.page.mouse.up();
  }

  async goBack() {
    await this.control(simulator => simulator.pressBack());
  }

  /** Moves the clock forward in steps, so that a timer that is set by an earlier one fires too. */
  async passTime(milliseconds: number) {
    const step = Math.max(MIN_CLOCK_STEP, Math.ceil(milliseconds / MAX_CLOCK_STEPS));
    for (let left = milliseconds; left > 0; left -= step) await this.fastForward(Math.min(step, left));
  }

  /** Moves the clock forward until something shows: for retries and polling, whose number doesn't matter. */
  async passTimeUntil(target: Locator, step = 1000) {
    await this.fastForward(0);
    const isVisibleAfterStep = async () => {
      if (await target.isVisible()) return true;
      await this.fastForward(step);
      return false;
    };
    await expect.poll(isVisibleAfterStep, { intervals: [20], message: `${target} shows` }).toBe(true);
  }

  /**
   * Ends a pause that the journey has made. Playwright does so only while the next journey starts, and can then leave a
   * script on the page that fails without a clock.
   */
  async resumeClock() {
    if (this.started?.clock) await this.page.clock.resume();
  }

  /**
   * The user leaves the app and comes back later. Meanwhile the phone has frozen it: no timer has fired. `beforeFreeze` is
   * for what the app still does on the way out.
   */
  async beAway(milliseconds: number, beforeFreeze = async () => {}) {
    await this.control(simulator => simulator.setInBackground(true));
    await beforeFreeze();
    await this.page.clock.setSystemTime((await this.page.evaluate(() => Date.now())) + milliseconds);
    await this.control(simulator => simulator.setInBackground(false));
  }

  /** Everything that the app has stored on the phone. */
  storedTexts() {
    return this.page.evaluate(async () => {
      const texts: unknown[] = [];
      for (const { name = '' } of await indexedDB.databases()) {
        const opening = indexedDB.open(name);
        const database = await new Promise<IDBDatabase>((resolve, reject) => {
          opening.onsuccess = () => resolve(opening.result);
          opening.onerror = () => reject(opening.error);
        });
        for (const store of database.objectStoreNames) {
          const reading = database.transaction(store).objectStore(store).getAll();
          await new Promise((resolve, reject) => {
            reading.onsuccess = resolve;
            reading.onerror = reject;
          });
          texts.push(...reading.result);
        }
        database.close();
      }
      return texts.join('\n');
    });
  }

  /** Runs in the page, on the simulator's controls. */
  async control<Result, Argument = void>(
    action: (simulator: Simulator, argument: Argument) => Result,
    argument?: Argument,
  ): Promise<Awaited<Result>> {
    const simulator = await this.page.evaluateHandle(async () => {
      await window.idlePhone;
      return window.simulator;
    });
    return simulator.evaluate(action as never, argument) as Promise<Awaited<Result>>;
  }

  private async launch(options: LaunchOptions) {
    await this.page.evaluate(async given => {
      if (!window.idlePhone) throw new Error('This page shows no phone');
      await (await window.idlePhone).launch(given);
    }, options);
    await this.screen.waitFor();
  }

  private async fastForward(milliseconds: number) {
    if (!this.running().clock) throw new Error('To move the clock, use phone.start({ clock: true })');
    await this.page.clock.fastForward(milliseconds);
  }

  private running() {
    if (!this.started) throw new Error('The app is not running: call phone.start() first');
    return this.started;
  }
}
