import { useEffect, useState } from 'react';
import { startTimeLimit } from './startTimeLimit';

/** Whether the component has been there for so long that it should show what it has. */
export function useOverdue(milliseconds: number): boolean {
  const [isOverdue, setOverdue] = useState(false);
  useEffect(() => startTimeLimit(() => setOverdue(true), milliseconds), [milliseconds]);
  return isOverdue;
}
