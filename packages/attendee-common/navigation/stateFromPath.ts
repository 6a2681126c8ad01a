import { getStateFromPath, type LinkingOptions, type ParamListBase } from '@react-navigation/native';

export type Linking = LinkingOptions<ParamListBase>;

/** Without a linking config, the path's segments are route names. Returns undefined if no route matches. */
export function stateFromPath(path: string, linking?: Linking) {
  return (linking?.getStateFromPath ?? getStateFromPath)(path, linking?.config);
}
