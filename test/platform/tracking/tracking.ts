export { tracking } from '../../../src/platform/tracking/tracking.web';
