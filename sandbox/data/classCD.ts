/** Tracks of the class CD: twelve short ones, and a long one to try seeking. Times in seconds. */
export const classCD: Record<number, { id: number; name: string; file: string; seconds: number }[]> = {
  112: [
    'Hello, Sunny Road',
    'The bus song',
    'One, two, three',
    'My cat and my dog',
    'Rain, rain, go away',
    'At the market',
    'The colour chant',
    'Clap your hands',
    'Happy birthday, Nam',
    'Under the moon',
    'The frog song',
    'The bus song',
    'A walk to school',
  ].map((name, index) => ({
    id: 112001 + index,
    name,
    file: `Track ${String(index + 1).padStart(2, '0')}.wav`,
    seconds: index < 12 ? 5 : 95,
  })),
};
