import { device, stage } from '@/platform';
import { helper } from '@/services';

/** Width to height of a whole spread, by the cover: half of a spread is as wide as it. */
export async function measureSpread(cover: string | null, IdLevel = 6): Promise<number> {
  if (!cover) return 2;
  return helper.getImageDimension(cover).then(
    ({ width, height }) => (2 * width) / height,
    () => (IdLevel < 6 ? 2 : 1.5),
  );
}

/** The size of a page, in stage units: the spread fills the screen in one direction. */
export function pageSize(ratio: number, { long, short } = stage): { width: number; height: number } {
  const height = Math.min(short, long / ratio);
  return { width: (height * ratio) / 2, height };
}

/** The tool bar is measured in this unit; the report leaves room for its columns. */
export const toolSizes = ({ short } = stage, { isTablet } = device) => ({
  unit: short * (isTablet ? 0.045 : 0.07),
  column: short * (isTablet ? 0.1 : 0.2),
});
