export { ScreenWrapper } from './ScreenWrapper';
export { ScreenWrapperContext, useScreenWrapperContext } from './ScreenWrapperContext';
