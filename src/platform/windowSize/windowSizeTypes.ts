export interface WindowSize {
  width: number;
  height: number;
  /** With what an on-screen keyboard has taken from the window. */
  fullHeight: number;
}
