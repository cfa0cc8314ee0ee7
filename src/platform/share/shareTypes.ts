export interface SharedPdf {
  base64: string;
  fileName: string;
  /** The share's title and subject on iOS and in a browser. */
  title: string;
  /** The same on Android. */
  subject?: string;
}

export interface SharedLink {
  url: string;
  title: string;
  subject?: string;
  message?: string;
}

export interface SharedText {
  /** Also the subject of a mail. */
  title: string;
  message: string;
}

/** Nothing shows that a text went to the clipboard, so the caller says it. */
export type ShareWay = 'sheet' | 'clipboard';
