/** Something is wrong with the device that the application runs on. */
export interface IntegrityAlert {
  title: string;
  message: string;
  buttonText: string;
  /** What the member's acknowledgement means; "force_stop" ends the use of the application. */
  buttonAction: string;
}

interface IntegrityModule {
  /** For each kind, a later listener takes the place of the earlier one. */
  setAlertListener(listener: (alert: IntegrityAlert) => void): void;
  setErrorListener(listener: (error: Error) => void): void;
}

/** The place of a vendor's device-integrity library. Until one stands here, nothing is reported. */
export const OctopusModule: IntegrityModule = {
  setAlertListener() {},
  setErrorListener() {},
};
