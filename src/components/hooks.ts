// Brings the form library along: not for what is part of the first load.
export { useScreenOptions } from '@/navigation/screenOptions';
export { useAppDispatch, useAppSelector } from '@/store/hooks';

export { useFormHandler } from './Form/useFormHandler';
export { useErrorHandle } from './screenHooks/useErrorHandle';
export { useStepperAction } from './screenHooks/useStepperAction';
export { useResponsive } from './theme/useResponsive';
export { useTheme } from './theme/useTheme';
export { useThemedStyle } from './theme/useThemedStyle';
export { useThemePreferences } from './theme/useThemePreferences';
