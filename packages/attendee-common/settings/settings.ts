import { defaults } from './defaults';

type Settings = typeof defaults;

/** Each bundler puts the build's text in the place of this one expression. */
declare const process: { env: { QUORVIA_SETTINGS?: string } };

/** The app's settings: the defaults, and over them what the build's environment gives in QUORVIA_SETTINGS. */
export const settings: Settings = readSettings(process.env.QUORVIA_SETTINGS);

export function readSettings(json: string | undefined): Settings {
  return json ? overlay(defaults, JSON.parse(json)) : defaults;
}

/** A name that the defaults lack is a slip of the build, and would leave a placeholder in the app. */
function overlay<Group extends object>(group: Group, given: object, path = ''): Group {
  const result: Record<string, unknown> = Object.fromEntries(Object.entries(group));
  for (const [name, value] of Object.entries(given)) {
    const current = result[name];
    const setting = path + name;
    if (typeof value !== typeof current || Array.isArray(value) !== Array.isArray(current))
      throw new Error(`QUORVIA_SETTINGS: there is no setting ${setting}`);
    result[name] = isGroup(current) ? overlay(current, value, `${setting}.`) : value;
  }
  return result as Group;
}

/** A list is replaced whole. */
const isGroup = (value: unknown): value is object => value instanceof Object && !Array.isArray(value);
