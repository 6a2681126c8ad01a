import { AppRegistry, type RootTag } from 'react-native';

/** Mounts a root of the app in the page. React Native's types don't know the result. */
export const mountRoot = (name: string, initialProps: Record<string, unknown>) =>
  AppRegistry.runApplication(name, {
    rootTag: document.getElementById('root') as unknown as RootTag,
    initialProps,
  }) as unknown as { unmount(): void };
