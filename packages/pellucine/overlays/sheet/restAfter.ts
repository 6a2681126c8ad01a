/**
 * Where a released sheet comes to rest. Places are shares of its height that are out of sight: 0 is all the way
 * up, 1 is closed. The velocity, in heights a millisecond, carries it on a little.
 */
export function restAfter(place: number, velocity: number, rests: readonly number[]) {
  const aim = place + velocity * carriesOn;
  return [...rests, 1].reduce((best, rest) => (Math.abs(rest - aim) < Math.abs(best - aim) ? rest : best));
}

const carriesOn = 150;
