/** Phones have no keys to walk through a menu with. */
export function useMenuKeys() {
  return {};
}
