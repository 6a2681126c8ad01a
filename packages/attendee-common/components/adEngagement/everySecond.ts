const checks = new Map<() => void, number>();
let timer: ReturnType<typeof setInterval> | undefined;

/**
 * Runs the check once a second until the returned function ends it. Lists hold hundreds of cards that check
 * something, so one timer serves them all. A new check runs first after 0.5 to 1.5 seconds.
 */
export function everySecond(check: () => void): () => void {
  checks.set(check, Date.now());
  timer ??= setInterval(runChecks, 1000);
  return () => {
    checks.delete(check);
    if (checks.size > 0) return;
    clearInterval(timer);
    timer = undefined;
  };
}

function runChecks() {
  const now = Date.now();
  for (const [check, since] of [...checks]) if (now - since >= 500) check();
}
