/*
 * Draws the spacing and corner tokens to scale, captioned with name and value. A space token
 * becomes the width of a bar, so entries that are not numbers are left out; the radii are all
 * drawn, on boxes of one size.
 */
import { config } from 'pellucine';
import { Specimen, Specimens } from './Specimens';

const { radii, space } = config.tokens;

export function SpacesSection() {
  return (
    <>
      <Specimens title="Space">
        {Object.entries(space)
          .filter(([, length]) => typeof length === 'number')
          .map(([name, length]) => (
            <Specimen key={name} name={`$${name} = ${length}`}>
              <div className="bar" style={{ width: length, height: 16 }} />
            </Specimen>
          ))}
      </Specimens>
      <Specimens title="Corners">
        {Object.entries(radii).map(([name, radius]) => (
          <Specimen key={name} name={`$${name} = ${radius}`}>
            <div className="bar" style={{ width: 72, height: 48, borderRadius: radius }} />
          </Specimen>
        ))}
      </Specimens>
    </>
  );
}
