import { test as base, expect, type Locator, type Page } from '@playwright/test';
import type { Simulator } from '../simulator/Simulator';

export { expect };

export interface PhoneOptions {
  platform: 'ios' | 'android';
}

/** A journey starts with the app just installed and nobody signed in. */
export const test = base.extend<PhoneOptions & { phone: Phone }>({
  platform: ['ios', { option: true }],
  phone: async ({ page, platform, baseURL }, use) => {
    const mishaps: string[] = [];
    page.on('pageerror', error => mishaps.push(String(error)));
    page.on('request', request => {
      const isOutside = /^http/.test(request.url()) && !request.url().startsWith(baseURL ?? '');
      if (isOutside) mishaps.push(`The page asked the network for ${request.url()}`);
    });
    const phone = new Phone(page, platform);
    await phone.open();
    await use(phone);
    expect(mishaps).toEqual([]);
  },
});

export class Phone {
  constructor(
    readonly page: Page,
    readonly platform: PhoneOptions['platform'],
  ) {}

  /** Starts the simulator, with `root` and its properties for one root alone. */
  async open(parameters: Record<string, string> = {}) {
    await this.page.goto(`/?${new URLSearchParams({ platform: this.platform, ...parameters })}`);
    await this.screen.waitFor();
  }

  /** What the user sees, without the tab bar. */
  get screen(): Locator {
    return this.page.locator('[data-container]:not([inert])');
  }

  get tabBar(): Locator {
    return this.page.getByRole('tablist', { name: 'Host tabs' });
  }

  async tapTab(title: string) {
    await this.tabBar.getByRole('tab', { name: title }).click();
  }

  button(name: string): Locator {
    return this.screen.getByRole('button', { name, exact: true });
  }

  async press(name: string) {
    await this.button(name).click();
  }

  async see(text: string | RegExp) {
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

  /** Follows a path from the plain screen that holds the place of a feature. */
  async openPath(path: string) {
    await this.screen.getByLabel('Path').last().fill(path);
    await this.screen.getByRole('button', { name: 'Open path' }).last().click();
  }

  async goBack() {
    await this.control(simulator => simulator.pressBack());
  }

  /** Ends the app and starts it again. */
  async restart() {
    await this.page.reload();
    await this.screen.waitFor();
  }

  /** Runs in the page, on the simulator's controls. */
  async control<Result, Argument = void>(
    action: (simulator: Simulator, argument: Argument) => Result,
    argument?: Argument,
  ): Promise<Awaited<Result>> {
    const simulator = await this.page.evaluateHandle(() => window.simulator);
    return simulator.evaluate(action as never, argument) as Promise<Awaited<Result>>;
  }
}
