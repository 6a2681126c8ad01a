/*
 * Draws the type tokens as samples: faces at one size, sizes in the regular face, and line heights
 * as bars. A single property varies within a row, so differences come from the token. The size
 * samples set a line height of 1, a multiple of their own font size, which makes the line grow
 * with the letters.
 */
import { config } from 'pellucine';
import { Specimen, Specimens } from './Specimens';

const { fonts, fontSizes, lineHeights } = config.tokens;

export function TypeSection() {
  return (
    <>
      <Specimens title="Faces">
        {Object.entries(fonts).map(([name, face]) => (
          <Specimen key={name} name={name}>
            <span style={{ fontFamily: face, fontSize: 24 }}>Saturday night</span>
          </Specimen>
        ))}
      </Specimens>
      <Specimens title="Sizes">
        {Object.entries(fontSizes).map(([name, size]) => (
          <Specimen key={name} name={`$${name} = ${size}`}>
            <span style={{ fontFamily: fonts.regular, fontSize: size, lineHeight: 1 }}>Aa</span>
          </Specimen>
        ))}
      </Specimens>
      <Specimens title="Line heights">
        {Object.entries(lineHeights).map(([name, height]) => (
          <Specimen key={name} name={`$${name} = ${height}`}>
            <div className="bar" style={{ height, width: 40 }} />
          </Specimen>
        ))}
      </Specimens>
    </>
  );
}
