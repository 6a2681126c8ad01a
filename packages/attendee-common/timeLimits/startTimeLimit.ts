import { isUserAway, onUserReturn } from '../device/userReturn';

/**
 * Calls `onPassed` after the time, unless the returned function is called before. The time counts anew when the phone
 * has frozen the app meanwhile: the answer is there, but comes only after the overdue timers.
 */
export function startTimeLimit(onPassed: () => void, milliseconds: number): () => void {
  let timer: ReturnType<typeof setTimeout>;

  function start() {
    clearTimeout(timer);
    const end = Date.now() + milliseconds;
    timer = setTimeout(() => {
      // Some phones fire the overdue timers before they tell of the return, which starts the time again,
      if (isUserAway()) return;
      // or have not told of the leave either.
      if (Date.now() - end > LONGEST_DELAY_MS) return start();
      cancel();
      onPassed();
    }, milliseconds);
  }

  function cancel() {
    clearTimeout(timer);
    stopListening();
  }

  start();
  const stopListening = onUserReturn(start);
  return cancel;
}

/** No timer of an app that runs comes later than this, even on a busy phone. */
const LONGEST_DELAY_MS = 2000;
