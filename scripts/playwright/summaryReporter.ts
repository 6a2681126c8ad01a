import type { Reporter, TestCase } from '@playwright/test/reporter';

/** Ends the run with one plain line that the check command adds up. */
export default class SummaryReporter implements Reporter {
  private readonly tests = new Set<TestCase>();

  onTestEnd(test: TestCase) {
    this.tests.add(test);
  }

  onEnd() {
    const failed = [...this.tests].filter(test => !test.ok()).length;
    console.log(`${this.tests.size - failed} passed, ${failed} failed`);
  }
}
