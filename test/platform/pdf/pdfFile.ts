/** What lies in the cache: Base64 by address. */
export const pdfFiles = new Map<string, string>();
let written = 0;

export const writePdfFile = jest.fn((base64: string, name: string = `temp-${++written}.pdf`) => {
  const uri = `file:///cache/${name}`;
  pdfFiles.set(uri, base64);
  return uri;
});

export const deletePdfFile = (uri: string) => void pdfFiles.delete(uri);
