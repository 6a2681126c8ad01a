import { config } from 'pellucine';
import { Specimen, Specimens } from './Specimens';

export function ColorsSection() {
  const families = Map.groupBy(Object.entries(config.tokens.colors), ([name]) => familyOf(name));

  return [...families].map(([family, colors]) => (
    <Specimens key={family} title={family}>
      {colors.map(([name, color]) => (
        <Specimen key={name} name={name}>
          <div className="swatch" style={{ background: color }} title={color} />
        </Specimen>
      ))}
    </Specimens>
  ));
}

/** Scales by their name ("blue50"), the named colours by the surface that they are for. */
function familyOf(name: string) {
  const [, scale] = name.match(/^(.+?)\d+$/) ?? [];
  return scale ?? 'By meaning';
}
