/**
 * The page with a bridge to the window around it, for a frame's `srcdoc`. A frame can neither send headers nor ask
 * before it follows a link; so links and forms only tell where they lead, and the web view fetches the next page.
 */
export function framePage(html: string, address: string) {
  const bridge = `<script>
    const tell = message => parent.postMessage(message, '*');
    const lead = url => tell({ type: 'navigate', url: new URL(url, ${scriptText(address)}).href });
    window.ReactNativeWebView = { postMessage: data => tell({ type: 'message', data: String(data) }) };
    document.addEventListener('click', event => {
      const link = event.target.closest('a[href]');
      if (!link) return;
      event.preventDefault();
      lead(link.getAttribute('href'));
    });
    document.addEventListener('submit', event => {
      event.preventDefault();
      lead(event.target.getAttribute('action') + '?' + new URLSearchParams(new FormData(event.target)));
    });
  </script>`;
  return html.replace('<head>', () => `<head>${bridge}`);
}

/** JSON that cannot end the script it stands in. */
export const scriptText = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');
