/** For browsers. The fixed type keeps them from taking the server's bytes for a page of ours. */
export function decodePdf(base64: string, fileName: string): File {
  const bytes = Uint8Array.from(atob(base64), character => character.charCodeAt(0));
  return new File([bytes], fileName, { type: 'application/pdf' });
}
