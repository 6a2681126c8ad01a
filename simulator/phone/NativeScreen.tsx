import { host } from '../host';
import { SignInScreen } from './SignInScreen';

export interface NativeScreenProps {
  identifier: string;
  path: string;
  params: Record<string, unknown>;
}

/** A screen that the host would draw: what the app asked for, and a way back. */
export function NativeScreen(screen: NativeScreenProps) {
  const { identifier, path, params } = screen;
  if (/^\/?signin\b/.test(path)) return <SignInScreen {...screen} />;
  return (
    <section className="native-screen" aria-label="Native screen">
      <h1>Native screen</h1>
      <p>{path}</p>
      {Object.keys(params).length > 0 && <pre>{JSON.stringify(params, null, 2)}</pre>}
      <button type="button" onClick={() => host.navigation.close(identifier)}>
        Close
      </button>
    </section>
  );
}
