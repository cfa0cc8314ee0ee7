const VIEWPORT = '<meta name="viewport" content="width=device-width, initial-scale=1.0, maximum-scale=1.0">';

/** The first page of a visit to the bank. */
export const bankDocument = (formContent: string, moreHead = '') =>
  `<!DOCTYPE html><html><head>${moreHead}${VIEWPORT}</head><body>${formContent}</body></html>`;
