/** Numbers between points are compared one by one; where none decides, the longer version is the newer one. */
export function needsUpdate(minimum: string | undefined, installed: string): boolean {
  if (!minimum) return false;
  const [least, own] = [minimum, installed].map((version) => version.split('.').map(Number)) as [number[], number[]];
  for (const [index, part] of least.entries()) {
    if (part > (own[index] ?? Number.NaN)) return true;
    if (part < (own[index] ?? Number.NaN)) return false;
  }
  return least.length > own.length;
}
