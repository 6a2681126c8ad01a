/** A whole page that looks like Quorvia's web site. Texts inside must be escaped already. */
export const htmlPage = (title: string, body: string, status = 200) =>
  new Response(
    `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>
  html { scrollbar-width: none }
  body { margin: 0; padding: 24px 16px; font: 16px/1.5 system-ui, sans-serif; color: #161719; background: #f5f5f0 }
  main { max-width: 480px; margin: 0 auto; padding: 24px; border-radius: 12px; background: #fff }
  h1 { margin: 0 0 8px; font-size: 24px; line-height: 1.2 }
  p { margin: 0 0 16px; color: #696c71 }
  ul { margin: 0 0 16px; padding: 0; list-style: none }
  li { padding: 12px 0; border-top: 1px solid #e2e2dc }
  label { display: block; margin: 0 0 16px; font-weight: 600 }
  input, select { box-sizing: border-box; width: 100%; margin-top: 4px; padding: 10px; border: 1px solid #a9a9a0; border-radius: 8px; font: inherit }
  .action { display: block; box-sizing: border-box; width: 100%; padding: 12px; border: 0; border-radius: 24px; font: inherit; font-weight: 600; text-align: center; text-decoration: none; color: #fff; background: #161719 }
</style>
</head>
<body><main><h1>${title}</h1>${body}</main></body>
</html>`,
    { status, headers: { 'Content-Type': 'text/html; charset=utf-8' } },
  );

/**
 * Replaces the characters that could end a text or a quoted attribute with numeric references, so
 * that `&` becomes `&#38;`. One pass handles them all, so the ampersands it writes aren't escaped
 * again; a second call on the result would do that, so escape each text once, where it enters the
 * page.
 */
export const escapeHtml = (text: string) =>
  text.replace(/[&<>"']/g, character => `&#${character.charCodeAt(0)};`);

/**
 * The location goes into the header as given, so a path such as
 * `/signin/?referrer=/checkout-external` stays relative to the host that answered.
 */
export const redirect = (location: string) => new Response(null, { status: 302, headers: { location } });
