import { Logger } from 'attendee-common';

export const GuidesLogger = {
  log: (...values: unknown[]) => write(values),
  warn: (...values: unknown[]) => write(['🟡', ...values]),
  error: (...values: unknown[]) => write(['🔴', ...values]),
};

function write(values: unknown[]) {
  const now = new Date();
  const time = `[${now.toLocaleDateString()} ${now.toLocaleTimeString()}]`;
  Logger.log(['[Guides]', time, ...values.map(textOf)].join(' '));
}

function textOf(value: unknown): string {
  if (value === undefined) return '';
  // An error's JSON would be "{}".
  if (typeof value !== 'object' || value instanceof Error) return String(value);
  try {
    return JSON.stringify(value);
  } catch {
    return '[unserializable]';
  }
}
