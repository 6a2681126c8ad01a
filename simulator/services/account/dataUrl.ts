/** The file as a URL that still works after a restart of the app. */
export async function dataUrl(file: Blob): Promise<string> {
  const bytes = new Uint8Array(await new Response(file).arrayBuffer());
  const binary = Array.from(bytes, byte => String.fromCharCode(byte)).join('');
  return `data:${file.type};base64,${btoa(binary)}`;
}

/** React Native's types lack it; Node and browsers have it. */
declare function btoa(binary: string): string;
