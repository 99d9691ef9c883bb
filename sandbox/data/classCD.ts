/** Tracks of the class CD: twelve short ones, and a long one to try seeking. Times in seconds. */
export const classCD: Record<number, { id: number; name: string; file: string; seconds: number }[]> = {
  112: [
    ['Hello, Sunny Road', 8],
    ['The bus song', 9],
    ['One, two, three', 7],
    ['My cat and my dog', 8],
    ['Rain, rain, go away', 10],
    ['At the market', 8],
    ['Colours chant', 6],
    ['Clap your hands', 7],
    ['Happy birthday, Nam', 9],
    ['Under the moon', 11],
    ['The frog in the pond', 8],
    ['Goodbye, bus', 7],
    ['A walk to school', 95],
  ].map(([name, seconds], index) => ({
    id: 112001 + index,
    name: `Track ${String(index + 1).padStart(2, '0')} - ${name}`,
    file: `Track ${String(index + 1).padStart(2, '0')}.wav`,
    seconds: Number(seconds),
  })),
};
