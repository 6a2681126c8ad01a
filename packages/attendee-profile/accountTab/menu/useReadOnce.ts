import { useEffect, useState } from 'react';

/** What `read` returns, once per mount. The initial value stands until then, and after a failure. */
export function useReadOnce<Value>(read: () => Promise<Value>, initial: Value): Value {
  const [value, setValue] = useState(initial);
  useEffect(() => {
    read().then(setValue, () => {});
  }, [read]);
  return value;
}
