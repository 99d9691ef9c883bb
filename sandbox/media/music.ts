/*
 * Computes small pieces of music sample by sample and answers them as complete WAV files in
 * memory. Each piece starts as a silent array of its full length, into which `pluck` adds one note
 * after another, so notes can overlap in any order. `toWav` comes last and turns the sum into
 * 16-bit sound. Notes are numbers in semitones, which `frequencyOf` turns into hertz. Nothing is
 * kept between calls, and all parts share one sample rate.
 */
import { dice } from './kit.ts';

const rate = 16_000;

/** One plucked note: a soft start, three overtones, a long fade. */
function pluck(samples: Float32Array, start: number, length: number, frequency: number, loudness: number): void {
  const first = Math.floor(start * rate);
  // A note that reaches past the end is shortened to fit. One that starts after the end gets a
  // negative count and adds nothing.
  const count = Math.min(Math.floor(length * rate), samples.length - first);
  for (let index = 0; index < count; index++) {
    const time = index / rate;
    const wave = Math.sin(2 * Math.PI * frequency * time);
    // Twice and four times the frequency, which die away faster than the note itself: it starts
    // bright and grows mellow.
    const overtones =
      0.35 * Math.sin(4 * Math.PI * frequency * time) * Math.exp(-6 * time) +
      0.18 * Math.sin(8 * Math.PI * frequency * time) * Math.exp(-14 * time);
    // The long fade is down to about 1.5 percent at the end of the note. The rise over 6
    // milliseconds and the fall over the last 200 samples prevent clicks, also where a note was
    // shortened.
    const fade = Math.exp((-4.2 * time) / length) * Math.min(1, time / 0.006) * Math.min(1, (count - index) / 200);
    samples[first + index] = (samples[first + index] ?? 0) + (wave + overtones) * fade * loudness;
  }
}

/**
 * Numbers as in MIDI: 69 is the A of 440 hertz, and 12 more double it, so 81 gives 880.
 */
const frequencyOf = (note: number) => 440 * 2 ** ((note - 69) / 12);

function toWav(samples: Float32Array): Uint8Array {
  // A header of 44 bytes, then two bytes for each sample. WAV wants its numbers with the low byte
  // first, hence `true` in the calls below.
  const bytes = new DataView(new ArrayBuffer(44 + samples.length * 2));
  const write = (offset: number, text: string) => {
    for (let index = 0; index < text.length; index++) bytes.setUint8(offset + index, text.charCodeAt(index));
  };
  write(0, 'RIFF');
  // This size leaves out the first 8 bytes of the file: 44 - 8 = 36, plus the sound.
  bytes.setUint32(4, 36 + samples.length * 2, true);
  write(8, 'WAVEfmt ');
  bytes.setUint32(16, 16, true);
  bytes.setUint16(20, 1, true);
  bytes.setUint16(22, 1, true);
  bytes.setUint32(24, rate, true);
  bytes.setUint32(28, rate * 2, true);
  bytes.setUint16(32, 2, true);
  bytes.setUint16(34, 16, true);
  write(36, 'data');
  bytes.setUint32(40, samples.length * 2, true);
  samples.forEach((sample, index) => {
    // Notes that sound together can add up to more than 1. They are cut off there, as a larger
    // value would wrap round to the other sign.
    bytes.setInt16(44 + index * 2, Math.max(-1, Math.min(1, sample)) * 32000, true);
  });
  return new Uint8Array(bytes.buffer);
}

/** Five tones that always sound well together. */
const scale = [60, 62, 64, 67, 69, 72, 74, 76];

/** A little tune of the given length, the same one for the same seed; without its melody only the chords stay. */
export function tune(seconds: number, seed: number, hasMelody = true): Uint8Array {
  // The order of the calls to `next` is part of the tune: one more or one less changes all notes
  // after it.
  const next = dice(seed);
  const samples = new Float32Array(Math.round(seconds * rate));
  // For whole seeds from 0 up, a step lasts 0.26 to 0.35 seconds and the key moves by -2 to 2
  // semitones.
  const beat = 0.26 + (seed % 4) * 0.03;
  const key = (seed % 5) - 2;
  // A phrase of eight steps that comes back with small changes is what makes it a tune.
  const phrase = Array.from({ length: 8 }, (_, index) =>
    index % 4 === 3 && next() > 0.5 ? -1 : Math.floor(next() * scale.length),
  );
  let place = Math.floor(scale.length / 2);
  // Leaves about 1.2 seconds for the closing notes. With 3 seconds and a step of 0.29, the last
  // step is 6 and the close starts at 2.03.
  const last = Math.floor((seconds - 1.2) / beat);
  for (let step = 0; step <= last; step++) {
    const planned = phrase[step % 8] ?? 0;
    if (planned >= 0 && hasMelody) {
      // Goes only half of the way to the planned tone, which avoids wide leaps: from 4 towards 7
      // gives 6. The last four of every 16 steps lie one tone higher, within the scale.
      place = Math.max(0, Math.min(scale.length - 1, Math.round((place + planned) / 2) + (step % 16 > 11 ? 1 : 0)));
      pluck(samples, step * beat, 1, frequencyOf((scale[place] ?? 60) + key), 0.24);
    }
    // One low note every four steps; the four of them come round again after 16.
    if (step % 4 === 0) pluck(samples, step * beat, 1.4, frequencyOf(([48, 43, 45, 41][(step / 4) % 4] ?? 48) + key), 0.22);
  }
  pluck(samples, (last + 1) * beat, 1.2, frequencyOf(72 + key), 0.26);
  pluck(samples, (last + 1) * beat, 1.2, frequencyOf(48 + key), 0.2);
  return toWav(samples);
}

/** Three rising bells, for a star. */
export function starSound(): Uint8Array {
  const samples = new Float32Array(Math.round(0.9 * rate));
  // The bells overlap. The last runs from 0.18 to 0.88 seconds, just inside the array.
  [76, 79, 84].forEach((note, index) => {
    pluck(samples, index * 0.09, 0.7, frequencyOf(note), 0.3);
  });
  return toWav(samples);
}

/** Notes of a melody with their length in beats, bar by bar; 0 is a rest. */
const melody = [
  '72 76 79 76|81 79 76:2|77 76 74 77|76 74 72:2|72 76 79 76|81 84 81 79|77 76 74 79|72:3 0',
  '81 81 79 81|84 81 79:2|77 77 76 77|81 79 76:2|74 76 77 74|76 77 79 76|77 76 74 71|72:3 67',
  '72 76 79 76|81 79 76:2|77 76 74 77|76 74 72:2|84 83 81 79|81 79 77 76|77 76 74 71|72:3 0',
];
/**
 * One root for each bar, in rows that match the three parts of `melody`. A new bar there needs a
 * new root here.
 */
const roots = [
  [48, 45, 41, 48, 48, 45, 43, 48],
  [41, 48, 43, 48, 43, 48, 43, 48],
  [48, 45, 41, 48, 45, 41, 43, 48],
];

/** A song without words for children, which can begin again where it ends. */
export function song(): Uint8Array {
  const beat = 0.5;
  const bars = melody.flatMap((part) => part.split('|'));
  // 24 bars of 4 beats at half a second make 48 seconds.
  const samples = new Float32Array(Math.round(bars.length * 4 * beat * rate));
  bars.forEach((bar, index) => {
    let place = index * 4;
    // "76:2" is note 76 for two beats, and "72" alone lasts one. The lengths in a bar should add
    // up to 4, since the next bar starts at its own beat in any case.
    for (const [note = 0, length = 1] of bar.split(' ').map((each) => each.split(':').map(Number))) {
      // A rest makes no sound but still moves the place on.
      if (note) pluck(samples, place * beat, 0.5 + length * 0.4, frequencyOf(note), 0.2);
      place += length;
    }
    const root = roots.flat()[index] ?? 48;
    // An octave and a third above the root: 16 semitones make it major, and 15 make the chord on
    // 45 minor.
    const third = [41, 43, 48].includes(root) ? 16 : 15;
    for (const [at, note, loudness] of [
      [0, root, 0.2],
      [1, root + 12, 0.06],
      [1, root + third, 0.06],
      [2, root + 7, 0.16],
      [3, root + 12, 0.06],
      [3, root + third, 0.06],
    ] as const) {
      // The last of these notes ends at 47.9 of 48 seconds, so nothing is cut off when the song
      // begins again.
      pluck(samples, (index * 4 + at) * beat, at % 2 ? 0.4 : 1, frequencyOf(note), loudness);
    }
  });
  return toWav(samples);
}
