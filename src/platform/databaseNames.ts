/** A renewed database has a new file. Its name ends with a number: the time, or more where the clock is behind. */
const numberOf = (file: string): number => Number(/~(\d+)$/.exec(file)?.[1] ?? 0);

export const newestFile = (name: string, files: readonly string[]): string =>
  files
    .filter((file) => file.startsWith(`/${name}~`) && numberOf(file) > 0)
    .sort((one, other) => numberOf(one) - numberOf(other))
    .at(-1) ?? `/${name}`;

/** The name of the file that takes the place of this one. */
export const nextFile = (name: string, present: string): string => `/${name}~${Math.max(Date.now(), numberOf(present) + 1)}`;
