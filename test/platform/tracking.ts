export { tracking } from '../../src/platform/tracking.web';
