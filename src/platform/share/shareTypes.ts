export interface SharedPdf {
  base64: string;
  fileName: string;
  /** The share's title and subject on iOS and in a browser. */
  title: string;
  /** Heads the share sheet on Android. */
  subject?: string;
}

export interface SharedLink {
  url: string;
  title: string;
  subject?: string;
  message?: string;
}
