import extendedItalic from '@fontsource-variable/archivo/files/archivo-latin-ext-wght-italic.woff2?url';
import extended from '@fontsource-variable/archivo/files/archivo-latin-ext-wght-normal.woff2?url';
import latinItalic from '@fontsource-variable/archivo/files/archivo-latin-wght-italic.woff2?url';
import latin from '@fontsource-variable/archivo/files/archivo-latin-wght-normal.woff2?url';

const weights = { Thin: 100, Light: 300, Regular: 400, Medium: 500, Semibold: 600, Bold: 700 };

// The host brings Founders Grotesk along. Here a free grotesque answers to its face names.
const style = document.createElement('style');
style.textContent = Object.entries(weights)
  .flatMap(([name, weight]) => {
    const slanted = name === 'Regular' ? '' : name;
    return [
      face(`FoundersGroteskR-${name}`, weight, [extended, latin]),
      face(`FoundersGrotesk-R-${name}`, weight, [extended, latin]),
      face(`FoundersGroteskR-${slanted ? `${slanted}It` : 'Italic'}`, weight, [extendedItalic, latinItalic]),
      face(`FoundersGrotesk-R-${slanted}Italic`, weight, [extendedItalic, latinItalic]),
    ];
  })
  .join('\n');
document.head.append(style);

/** Founders Grotesk runs smaller and narrower, in taller lines: the measures keep texts as long and high as there. */
function face(family: string, weight: number, files: string[]) {
  return files
    .map(
      file => `@font-face {
        font-family: "${family}";
        src: url("${file}") format("woff2");
        font-weight: ${weight};
        size-adjust: 93%;
        ascent-override: 95%;
        descent-override: 25%;
      }`,
    )
    .join('\n');
}
