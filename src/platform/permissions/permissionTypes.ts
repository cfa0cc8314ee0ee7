export interface RuntimePermissionResult {
  granted: boolean;
  /** The system will not ask again. */
  blocked: boolean;
  /** It did not ask this time either, so the member has seen nothing. */
  wasAlreadyBlocked: boolean;
}

export const GRANTED: RuntimePermissionResult = { granted: true, blocked: false, wasAlreadyBlocked: false };
