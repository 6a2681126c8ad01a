import { getStateFromPath, type LinkingOptions, type ParamListBase } from '@react-navigation/native';

export type Linking = LinkingOptions<ParamListBase>;

/** Without a table of paths in `linking`, a path's segments are route names. A path that names nothing gives no state. */
export function stateFromPath(path: string, linking?: Linking) {
  return (linking?.getStateFromPath ?? getStateFromPath)(path, linking?.config);
}
