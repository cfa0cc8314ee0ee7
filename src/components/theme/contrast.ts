function luminance(color: string) {
  const channels = /^#(\w\w)(\w\w)(\w\w)$/.exec(color === 'white' ? '#FFFFFF' : color)?.slice(1);
  if (!channels) return undefined;
  const [red = 0, green = 0, blue = 0] = channels
    .map(channel => parseInt(channel, 16) / 255)
    .map(value => (value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4));
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

/** From 1 (alike) to 21 (black and white). Known for "white" and opaque "#RRGGBB" colours only. */
export function contrast(first: string, second: string) {
  const [one, other] = [luminance(first), luminance(second)];
  if (one === undefined || other === undefined) return undefined;
  return (Math.max(one, other) + 0.05) / (Math.min(one, other) + 0.05);
}
