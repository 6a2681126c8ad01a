import { textOf } from './logLine';
import { withoutSecrets } from './withoutSecrets';

/** Log entries for developers: a tag, and the further values as one list. */
export const Logger = {
  log(tag: string, ...values: unknown[]) {
    console.log(withoutSecrets(tag), values.map(loggable));
  },
  /** For the error console. */
  error(text: string, ...values: unknown[]) {
    console.error(withoutSecrets(text), ...values.map(loggable));
  },
};

/** The value itself, or its text without the secrets that stand in it. */
function loggable(value: unknown): unknown {
  const text = value instanceof Error ? `${value} ${textOf({ ...value })}` : textOf(value);
  const clean = withoutSecrets(text);
  return clean === text ? value : clean;
}
