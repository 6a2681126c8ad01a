import { useEffect, useState } from 'react';
import { startTimeLimit } from './startTimeLimit';

/** Whether the component has waited for so long that it should show what it has. The time starts with `isWaiting`. */
export function useOverdue(milliseconds: number, isWaiting = true): boolean {
  const [isOverdue, setOverdue] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    return startTimeLimit(() => setOverdue(true), milliseconds);
  }, [milliseconds, isWaiting]);
  return isOverdue;
}
