export async function readTextFont(): Promise<string> {
  const reply = await fetch(require('@/assets/fonts/DMSans-Regular.woff2'));
  return btoa(String.fromCharCode(...new Uint8Array(await reply.arrayBuffer())));
}
