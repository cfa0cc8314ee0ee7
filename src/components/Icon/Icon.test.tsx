/*
 * Renders `Icon` and reads the colour that reaches its glyph, for icons with a disc of their own
 * and without one.
 */
import { render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { LightColors } from '../theme/colors';
import { Icon, type IconProps } from './Icon';
import { iconMap } from './iconMap';

/**
 * The icon is rendered here without a theme around it, so these inks hold only while `useTheme`
 * then gives the light colours.
 */
const { primaryText, secondaryText, error, malachite } = LightColors;

// `'none'` counts as no colour at all, `tintColor` wins over `color`, and a disc made white hands
// its usual malachite to the glyph.
it.each<[IconProps, string]>([
  [{ name: 'info', color: 'none' }, primaryText],
  [{ name: 'info', color: 'error' }, error],
  [{ name: 'info', color: 'error', tintColor: '#123456' }, '#123456'],
  [{ name: 'RoundedCheck', color: 'spunPearl' }, secondaryText],
  [{ name: 'RoundedCheck', color: 'white' }, malachite],
])('draws the glyph of %j in %s', (props, ink) => {
  render(<Icon {...props} />);
  // The search goes by component identity, so it finds the glyph only if `Icon` draws the very one
  // that the map names.
  expect(screen.UNSAFE_getByType(iconMap[props.name].glyph as ComponentType).props.color).toBe(ink);
});
