/*
 * Checks the sizes that `responsiveHelpers` computes, which theme a mode and a device setting lead
 * to, and that the dark colours stay readable. Only the middle part renders anything; the others
 * call plain functions.
 */
import { act } from '@testing-library/react-native';
import { useColorScheme } from 'react-native';

import { renderController } from '@test/renderScreen';

import { DarkColors, type ColorKey } from './colors';
import { contrast } from './contrast';
import { responsiveHelpers } from './responsiveHelpers';
import { useTheme } from './useTheme';

describe('scaling', () => {
  // For 360 by 640 the scale is the smaller of 360/390 and 640/812, about 0.79. That lies below
  // both lower bounds, so 16 becomes 0.85 × 16 = 13.6 for a font and 0.9 × 16 = 14.4 for spacing.
  it.each([
    // window, then: width, fontScale(16), spacing(16), responsiveWidth(100), responsiveHeight(100), spacing(-40)
    [390, 812, [390, 16, 16, 100, 100, -36]],
    [360, 640, [360, 13.6, 14.4, 92.31, 85, -36]],
    [599, 960, [599, 18.4, 18.92, 120, 118.23, -36]],
    [768, 1024, [430, 17.64, 17.64, 110.26, 120, -36]],
    [1440, 900, [430, 17.64, 17.64, 110.26, 110.84, -36]],
    [390, 380, [390, 13.6, 14.4, 100, 85, -36]],
  ])('fits a window of %d by %d', (width, height, expected) => {
    const { fontScale, spacing, responsiveWidth, responsiveHeight, ...frame } = responsiveHelpers({ width, height });
    const sizes = [frame.width, fontScale(16), spacing(16), responsiveWidth(100), responsiveHeight(100), spacing(-40)];
    // `closeTo` compares to two decimals, so the rounded figures of the table suffice.
    expect(sizes).toEqual(expected.map(size => expect.closeTo(size)));
  });
});

describe('the choice of theme', () => {
  it.each([
    ['light', 'dark', false],
    ['dark', 'light', true],
    ['system', 'dark', true],
    ['system', 'unspecified', false],
  ] as const)('mode %s on a device set to %s: dark is %s', (mode, scheme, isDark) => {
    // Mocked before the first render. Only the mode 'system' follows the device, and 'unspecified'
    // then counts as light.
    jest.mocked(useColorScheme).mockReturnValue(scheme);
    const { result } = renderController(useTheme);
    act(() => result.current.setTheme({ mode }));
    expect(result.current.isDarkMode).toBe(isDark);
  });
});

describe('the dark theme', () => {
  // Within an entry, each text is paired with each ground.
  const READABLE: [texts: ColorKey[], grounds: ColorKey[]][] = [
    [
      ['primaryText', 'bodyBlack', 'text', 'body500', 'body450', 'spunPearl', 'disabledText', 'accentText', 'error'],
      ['background', 'card', 'secondaryBackground', 'textFieldBaseColor', 'body100', 'body200', 'body600'],
    ],
    [['primary', 'secondary', 'cobaltBlue'], ['background']],
    [['secondaryText'], ['primary', 'secondary', 'cobaltBlue', 'darkBlue', 'darkSurface']],
  ];

  it('keeps every text at 4.5 to 1 on its grounds', () => {
    const pairs = READABLE.flatMap(([texts, grounds]) =>
      texts.flatMap(text => grounds.map(ground => ({ text, ground }))),
    );
    // Compares the failing pairs with an empty list, so a failure names the colours at fault.
    expect(pairs.filter(({ text, ground }) => contrast(DarkColors[text], DarkColors[ground])! < 4.5)).toEqual([]);
  });
});
