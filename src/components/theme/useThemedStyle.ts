/*
 * Gives a component the styles its factory makes for the current theme and responsive helpers. The
 * hook reads both and passes them to stylesOf, which calls the factory again only if either
 * differs by identity from the remembered pair.
 */
import type { AppTheme } from './themes';
import { useResponsive, type ResponsiveHelpers } from './useResponsive';
import { useTheme } from './useTheme';

type StyleFactory<Styles> = (theme: AppTheme, responsive: ResponsiveHelpers) => Styles;

/**
 * One entry per factory, so a new theme overwrites the old styles; weak keys let unused factories
 * be collected.
 */
const built = new WeakMap<StyleFactory<unknown>, { theme: AppTheme; responsive: ResponsiveHelpers; styles: unknown }>();

/** A factory is pure, so the thousand rows of a list share one result. */
function stylesOf<Styles>(factory: StyleFactory<Styles>, theme: AppTheme, responsive: ResponsiveHelpers) {
  const known = built.get(factory);
  if (known?.theme === theme && known.responsive === responsive) return known.styles as Styles;
  const styles = factory(theme, responsive);
  built.set(factory, { theme, responsive, styles });
  return styles;
}

export function useThemedStyle<Styles>(factory: StyleFactory<Styles>) {
  return stylesOf(factory, useTheme().theme, useResponsive());
}
