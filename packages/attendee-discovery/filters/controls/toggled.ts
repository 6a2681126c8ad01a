/** The list without the key, or with the key appended if it wasn't there. */
export const toggled = (keys: readonly string[], key: string) =>
  keys.includes(key) ? keys.filter(each => each !== key) : [...keys, key];
