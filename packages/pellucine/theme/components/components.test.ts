import { resolveValue } from '../../kit/styled/resolveValue';
import { config } from '../config';
import { componentStyles } from '.';

it('names only tokens that the theme has', () => {
  expect(lostReferences(componentStyles)).toEqual([]);
});

/** A reference without a token leaves its property unset, and nothing else would tell. */
function lostReferences(rules: object, path: string[] = []): string[] {
  return Object.entries(rules).flatMap(([name, value]) => {
    const here = [...path, name];
    if (typeof value === 'object') return lostReferences(value, here);
    const property = path.at(-1) === 'trackColor' ? 'trackColor' : name;
    const isLost = String(value).startsWith('$') && resolveValue(config, property, value) === undefined;
    return isLost ? [`${here.join(' ')} ${value}`] : [];
  });
}
