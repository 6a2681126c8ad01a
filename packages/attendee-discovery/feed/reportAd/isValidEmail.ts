/** One "@" with something before it, no white space, and a dot inside the domain. */
export function isValidEmail(text: string): boolean {
  const [name, domain, ...rest] = text.split('@');
  return Boolean(name && domain?.slice(1, -1).includes('.')) && rest.length === 0 && !/\s/.test(text);
}
