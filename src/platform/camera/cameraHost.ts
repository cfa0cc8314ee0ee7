/** A phone tells that it has no camera only when the view does not start. */
export const hasCamera = async () => true;

export const canOpenCameraSettings: boolean = true;

/** A phone's permission changes in its settings only, and so while the application is away. */
export const onCameraPermissionChange = (_listener: () => void) => () => {};

/** A phone brings its own decoder. */
export const loadDecoder = async () => {};

/** A phone's camera always stops with its view. */
export const guardStreams = () => () => {};
