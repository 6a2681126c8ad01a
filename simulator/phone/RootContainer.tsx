import { useEffect, useRef } from 'react';
import { AppRegistry } from 'react-native';

interface RootContainerProps {
  identifier: string;
  root: string;
  props: Record<string, unknown>;
}

/** Mounts a root of the app as the host does: by its name, once, in an element of its own. */
export function RootContainer({ identifier, root, props }: RootContainerProps) {
  const element = useRef<HTMLDivElement>(null);
  const registered = AppRegistry.getAppKeys().includes(root);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a root is given its properties once, when it is mounted
  useEffect(() => {
    if (!registered) return;
    const rootTag = element.current as unknown as number;
    const mounted = AppRegistry.runApplication(root, {
      rootTag,
      initialProps: { ...props, identifier },
    }) as unknown as { unmount(): void };
    // React can't end one tree while it draws another.
    return () => void setTimeout(() => mounted.unmount());
  }, []);

  return (
    <div ref={element} className="root" data-root={root}>
      {!registered && <p>The app has registered no root "{root}".</p>}
    </div>
  );
}
