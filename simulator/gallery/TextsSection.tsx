/*
 * Sets out the text styles for comparison: the sizes of `Text` and `Heading`, the style switches,
 * and longer lines. Within the rows of sizes and switches the words stay the same, so that a
 * difference comes from the prop alone. Combined and nested styles have specimens of their own,
 * since they can go wrong where single ones do not.
 */
import { Heading, Text } from 'pellucine';
import { Specimen, Specimens } from './Specimens';

/**
 * `as const` keeps the literal types, which the `size` prop can be checked against; a plain array
 * would widen them to string.
 */
const textSizes = ['2xs', 'xs', 'sm', 'md', 'lg', 'xl', '2xl', '3xl', '4xl', '5xl', '6xl'] as const;
/**
 * Headings are shown without the `2xs` and `6xl` of the texts.
 */
const headingSizes = ['xs', 'sm', 'md', 'lg', 'xl', '2xl', '3xl', '4xl', '5xl'] as const;
/**
 * Names of boolean props. Each is spread as a computed key: `italic` becomes `{ italic: true }`.
 */
const switches = ['bold', 'italic', 'underline', 'strikeThrough', 'highlight', 'sub'] as const;

export function TextsSection() {
  return (
    <>
      <Specimens title="Text">
        {textSizes.map(size => (
          <Specimen key={size} name={size}>
            <Text size={size}>Tonight</Text>
          </Specimen>
        ))}
      </Specimens>
      <Specimens title="Switches">
        {switches.map(name => (
          <Specimen key={name} name={name}>
            <Text {...{ [name]: true }}>Doors open at eight</Text>
          </Specimen>
        ))}
        <Specimen name="bold italic">
          <Text bold italic>
            Doors open at eight
          </Text>
        </Specimen>
        <Specimen name="one inside another">
          <Text size="lg" color="$primary500">
            Doors open at <Text bold>eight</Text>
          </Text>
        </Specimen>
        <Specimen name="isTruncated" wide>
          <Text isTruncated>The longest night of live music that this city has seen in many years</Text>
        </Specimen>
      </Specimens>
      <Specimens title="Heading">
        {headingSizes.map(size => (
          <Specimen key={size} name={size}>
            <Heading size={size}>Events</Heading>
          </Specimen>
        ))}
      </Specimens>
      <Specimens title="Running text">
        {(['sm', 'md', 'lg'] as const).map(size => (
          <Specimen key={size} name={size} wide>
            <Text size={size}>
              Your tickets are on this phone. Show the code at the door, with or without a network.
            </Text>
          </Specimen>
        ))}
      </Specimens>
    </>
  );
}
