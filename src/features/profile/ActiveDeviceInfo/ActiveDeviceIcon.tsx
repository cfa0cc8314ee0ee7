/*
 * Draws the mark of the running platform from vector paths on a 32 by 32 grid, filled with the
 * theme's primary text colour. The platform's name picks the drawing, and a name without one gets
 * a computer icon of the same size.
 */
import Svg, { Path } from 'react-native-svg';

import { Icon } from '@/components/Icon/Icon';
import { useTheme } from '@/components/theme/useTheme';
import { device } from '@/platform/device/device';

/**
 * The keys must match `device.os` letter for letter. Paths within one drawing must differ, because
 * each also serves as its own React key.
 */
const DRAWINGS: Partial<Record<string, string[]>> = {
  Android: [
    'M9 11a7 7 0 0 1 14 0Zm3.2-2.8a.9.9 0 1 0 1.8 0 .9.9 0 1 0-1.8 0m5.8 0a.9.9 0 1 0 1.8 0 .9.9 0 1 0-1.8 0',
    'm11 2.5.8-.5 2 3-.8.5Z',
    'm21 2.5-.8-.5-2 3 .8.5Z',
    'M9 12h14v10a2 2 0 0 1-2 2h-.5v4a1.75 1.75 0 0 1-3.5 0v-4h-2v4a1.75 1.75 0 0 1-3.5 0v-4H11a2 2 0 0 1-2-2Z',
    'M4.5 13.75a1.75 1.75 0 0 1 3.5 0v6.5a1.75 1.75 0 0 1-3.5 0Z',
    'M24 13.75a1.75 1.75 0 0 1 3.5 0v6.5a1.75 1.75 0 0 1-3.5 0Z',
  ],
  iOS: [
    'M16 10.5c-2 0-2.5-1-4.5-1C8 9.5 5 12.5 5 17c0 5.5 4 12 7 12 1.5 0 2.3-1 4-1s2.5 1 4 1c2.5 0 5-3.5 6.5-7-4.5-2.5-4.5-8-.8-10.3C24.5 10.2 22.8 9.5 21 9.5c-2.3 0-3.3 1-5 1',
    'M16 8.5C15.7 5.5 18.3 3 21 2.7c.3 3-2.3 5.8-5 5.8',
  ],
};

/** The sign of the system on which the application runs. */
export function ActiveDeviceIcon() {
  const { colors } = useTheme().theme;
  const paths = DRAWINGS[device.os];
  if (!paths) return <Icon name="computer" size={32} />;

  return (
    <Svg width={32} height={32} viewBox="0 0 32 32" fill={colors.primaryText} fillRule="evenodd">
      {paths.map(path => (
        <Path key={path} d={path} />
      ))}
    </Svg>
  );
}
