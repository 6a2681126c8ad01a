import { useEffect, useEffectEvent, useRef } from 'react';
import { useDeepLink } from '../state/DeepLinkContext';

/** Calls back when another link reaches the running root. */
export function useNewLink(onNewLink: () => void) {
  const link = useDeepLink();
  const lastLink = useRef(link);
  const handle = useEffectEvent(onNewLink);

  useEffect(() => {
    if (lastLink.current === link) return;
    lastLink.current = link;
    handle();
  }, [link]);
}
