/** Resolves when an element with this text has become visible. */
export const shown = (text: string) =>
  new Promise<void>(resolve => {
    const observer = new MutationObserver(() => {
      // A plain text search comes first, so that the XPath query runs only when the text is
      // somewhere in the page.
      if (!document.body.textContent.includes(text)) return;
      const found = document.evaluate(`//*[text()=${JSON.stringify(text)}]`, document).iterateNext();
      // An element with opacity 0 doesn't count yet; a later change in the page repeats the check.
      if (!(found as Element | null)?.checkVisibility({ opacityProperty: true })) return;
      observer.disconnect();
      resolve();
    });
    observer.observe(document.body, { subtree: true, childList: true, attributes: true });
  });
