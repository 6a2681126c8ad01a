import { useRef, useState } from 'react';

/** Runs `send` for one submit at a time. `send` handles its own failures. */
export function useSubmit(send: (value: string) => Promise<unknown>) {
  const [isSubmitting, setIsSubmitting] = useState(false);
  // A second press can arrive before the render that takes the button away.
  const isRunning = useRef(false);

  function submit(value: string) {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsSubmitting(true);
    send(value).finally(() => {
      isRunning.current = false;
      setIsSubmitting(false);
    });
  }

  return { submit, isSubmitting };
}
