/*
 * Puts the sections on one page under a row of links, and takes the choice of section and platform
 * from the query. The links carry that choice, so no state is kept here.
 */
import { ThemeProvider } from 'pellucine';
import { phonePlatform } from '../device/phone';
import { PhoneSystem } from './PhoneSystem';
import { sections } from './sections';
import './gallery.css';

/** Everything the app draws with, on one page; `?gallery=buttons` shows one section. */
export function Gallery() {
  const asked = new URLSearchParams(location.search).get('gallery');
  // Without the parameter the list stays whole. A name that matches no section leaves just the
  // links.
  const shown = sections.filter(({ name }) => !asked || name === asked);

  return (
    <>
      <ThemeProvider>
        <main className="gallery">
          <nav aria-label="Sections">
            <a href={address('')}>Everything</a>
            {sections.map(({ name, title }) => (
              <a key={name} href={address(name)} aria-current={name === asked || undefined}>
                {title}
              </a>
            ))}
            <a href={address(asked ?? '', phonePlatform === 'ios' ? 'android' : 'ios')}>
              {phonePlatform === 'ios' ? 'See it on Android' : 'See it on iOS'}
            </a>
          </nav>
          {shown.map(({ name, title, Section }) => (
            <section key={name} id={name} aria-label={title}>
              <h2>{title}</h2>
              <Section />
            </section>
          ))}
        </main>
      </ThemeProvider>
      <PhoneSystem />
    </>
  );
}

/**
 * A link that starts with "?" replaces the whole query, so both parameters are written: "buttons"
 * on iOS gives ?platform=ios&gallery=buttons.
 */
const address = (section: string, platform = phonePlatform) => `?platform=${platform}&gallery=${section}`;
