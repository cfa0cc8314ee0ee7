/*
 * Two ready-made logos: one changes tone with the theme's dark mode, the other stays white.
 */
import { Logo } from '../Logo/Logo';
import { useTheme } from '../theme/useTheme';

export function ThemedLogo() {
  return <Logo tone={useTheme().isDarkMode ? 'white' : 'brand'} />;
}

export function WhiteLogo() {
  return <Logo tone="white" />;
}
