import { helper } from '@/services';

/** How light a colour is to the eye, from 0 to 1. */
function lightOf(color: string): number {
  const { r, g, b } = helper.hexToRgb(color) ?? { r: 0, g: 0, b: 0 };
  const bright = (part: number) => ((part / 255 + 0.055) / 1.055) ** 2.4;
  return 0.2126 * bright(r) + 0.7152 * bright(g) + 0.0722 * bright(b);
}

export function contrast(one: string, other: string): number {
  const [a, b] = [lightOf(one), lightOf(other)];
  return (Math.max(a, b) + 0.05) / (Math.min(a, b) + 0.05);
}

/** The colour, with as much more of its ink as it takes to stand out from a light one beside it. */
export function inked(color: string, beside = '#ffffff', least = 3): string {
  const parts = helper.hexToRgb(color);
  if (!parts) return color;
  const inkedBy = (strength: number) => {
    const part = (given: number) => Math.max(0, Math.round(255 - (255 - given) * strength));
    return helper.rgbToHex(part(parts.r), part(parts.g), part(parts.b));
  };
  for (let strength = 1; strength < 20; strength += 0.05) {
    if (contrast(inkedBy(strength), beside) >= least) return inkedBy(strength);
  }
  return color;
}
