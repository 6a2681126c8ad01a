/** The service sends `enabled` as a boolean or as text. Never test its truthiness: "false" is truthy. */
export const isExperimentEnabled = (value: { enabled?: unknown } | undefined) =>
  String(value?.enabled).toLowerCase() === 'true';
