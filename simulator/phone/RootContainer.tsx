import { type ReactNode, useEffect, useRef } from 'react';
import type { Root } from 'react-dom/client';
import { AppRegistry } from 'react-native';

/** React Native's types know neither the results nor `getApplication`. */
const WebAppRegistry = AppRegistry as unknown as {
  runApplication(root: string, parameters: { initialProps: object; rootTag: Element | null }): Root;
  getApplication(root: string, parameters: { initialProps: object }): { element: ReactNode };
};

interface RootContainerProps {
  identifier: string;
  root: string;
  props: Record<string, unknown>;
}

/** Mounts a root of the app as the host does: by its name, in an element of its own. It then follows changed props. */
export function RootContainer({ identifier, root, props }: RootContainerProps) {
  const element = useRef<HTMLDivElement>(null);
  const mounted = useRef<Root>(null);
  const registered = AppRegistry.getAppKeys().includes(root);

  useEffect(() => {
    if (!registered) return;
    const initialProps = { ...props, identifier };
    if (mounted.current) {
      mounted.current.render(WebAppRegistry.getApplication(root, { initialProps }).element);
    } else {
      mounted.current = WebAppRegistry.runApplication(root, { initialProps, rootTag: element.current });
    }
  }, [registered, root, props, identifier]);

  useEffect(
    () => () => {
      const left = mounted.current;
      mounted.current = null;
      // React can't end one tree while it draws another.
      setTimeout(() => left?.unmount());
    },
    [],
  );

  return (
    <div ref={element} className="root" data-root={root}>
      {!registered && <p>The app has registered no root "{root}".</p>}
    </div>
  );
}
