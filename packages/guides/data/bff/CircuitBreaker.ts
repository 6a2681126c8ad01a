/** Stops retries after repeated failures. It never blocks a first attempt. */
export class CircuitBreaker {
  readonly failureThreshold = 5;
  readonly openTimeout = 30_000;
  readonly successThreshold = 2;

  state: 'closed' | 'open' | 'half-open' = 'closed';
  private failures = 0;
  private lastFailureTime = 0;
  private halfOpenSuccesses = 0;

  /**
   * Also moves the state: the first call at least 30,000 ms after the last failure turns open into
   * half-open, while at 29,999 ms it still returns false.
   */
  canAttempt(): boolean {
    if (this.state !== 'open') return true;
    if (Date.now() - this.lastFailureTime < this.openTimeout) return false;
    this.state = 'half-open';
    this.halfOpenSuccesses = 0;
    return true;
  }

  recordSuccess() {
    if (this.state === 'half-open') {
      this.halfOpenSuccesses += 1;
      if (this.halfOpenSuccesses >= this.successThreshold) this.state = 'closed';
    }
    // Successes while open change nothing. The second one in half-open has just closed the
    // breaker, so the old count is cleared here too; otherwise a single failure would open it
    // again.
    if (this.state === 'closed') this.failures = 0;
  }

  recordFailure() {
    this.failures += 1;
    this.lastFailureTime = Date.now();
    if (this.state === 'half-open' || this.failures >= this.failureThreshold) {
      this.state = 'open';
      this.halfOpenSuccesses = 0;
    }
  }

  reset() {
    this.state = 'closed';
    this.failures = 0;
    this.lastFailureTime = 0;
    this.halfOpenSuccesses = 0;
  }
}
