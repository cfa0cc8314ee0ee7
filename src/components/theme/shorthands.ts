import type { ViewStyle } from 'react-native';

const LENGTHS = {
  padding: 'padding',
  margin: 'margin',
  mt: 'marginTop',
  mb: 'marginBottom',
  ml: 'marginLeft',
  mr: 'marginRight',
  mh: 'marginHorizontal',
  pt: 'paddingTop',
  pb: 'paddingBottom',
  pl: 'paddingLeft',
  pr: 'paddingRight',
  ph: 'paddingHorizontal',
  pv: 'paddingVertical',
  gap: 'gap',
} as const;

const STYLE_NAMES = new Map(Object.entries({ ...LENGTHS, align: 'alignItems', justify: 'justifyContent' }));

/** The layout boxes' short props. Lengths are used as they come: callers scale them. */
export interface Shorthands extends Partial<Record<keyof typeof LENGTHS, number>> {
  align?: ViewStyle['alignItems'];
  justify?: ViewStyle['justifyContent'];
}

/** Parts a box's props into the style that its shorthands stand for and the props for its view. */
export function splitShorthands<Props extends Shorthands>(props: Props) {
  const layout: Record<string, unknown> = {};
  const rest: Record<string, unknown> = {};
  for (const [prop, value] of Object.entries(props)) {
    const styleName = STYLE_NAMES.get(prop);
    if (!styleName) rest[prop] = value;
    else if (value != null && value !== '') layout[styleName] = value;
  }
  return { layout: layout as ViewStyle, rest: rest as Omit<Props, keyof Shorthands> };
}
