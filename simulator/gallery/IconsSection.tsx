/*
 * Draws every icon in three groups, at one size and in one colour, under the name it is exported
 * by. New icons show up without a change here.
 */
import { AlertCircleIcon, CheckIcon, CircleIcon, type IconComponent, icons, ThreeDotsIcon } from 'pellucine';
import { Specimen, Specimens } from './Specimens';

/**
 * custom is a map of icons and not a component, so it can't stay among the rest, which are all
 * drawn.
 */
const { custom, SVG: _, ...published } = icons;
const kit = { AlertCircleIcon, CheckIcon, CircleIcon, ThreeDotsIcon };

export function IconsSection() {
  return (
    <>
      <Icons title="Our own" icons={custom} />
      <Icons title="Outlines" icons={published} />
      <Icons title="The kit's" icons={kit} />
    </>
  );
}

function Icons({ title, icons }: { title: string; icons: Record<string, IconComponent> }) {
  return (
    <Specimens title={title}>
      {Object.entries(icons).map(([name, Icon]) => (
        <Specimen key={name} name={name}>
          <Icon width={24} height={24} color="#161719" />
        </Specimen>
      ))}
    </Specimens>
  );
}
