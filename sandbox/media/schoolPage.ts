/*
 * Composes printed pages from blocks. A block states its height beforehand and draws itself once
 * it is given a place; `schoolPage` adds up the heights, shares out the space left over and calls
 * each `draw` from top to bottom. Nothing is measured after drawing, so a block's `high` must
 * already cover all that it draws. The answer key is the same page drawn with `isSolved`, which
 * makes the exercises add their answers in red. Covers use no blocks, only a landscape with two
 * titles.
 */
import { type Figure, figures } from './figures.ts';
import { groups } from './groups.ts';
import {
  box,
  type Colour,
  circle,
  lines as halves,
  line,
  palette as p,
  picture,
  place,
  round,
  shape,
  widthOf,
  words,
  wrap,
} from './kit.ts';
import { people } from './people.ts';
import { type Ground, stage } from './scenes.ts';

/** Printed pages of schoolbooks, put together from blocks that stand below each other. */

/** Figures at shares of a picture's width and height; their size is in page units. People are cut by its lower edge. */
type Cast = [figure: Figure, x: number, y: number, size: number][];
/** Drawn without feet, so that they end at the lower edge. */
const isCut = (name: Figure) => name in people || name === 'underHat';
/**
 * Turns page units into the shares that `stage` takes. `stage` multiplies the size by the shorter
 * side, so it is divided by that here: 150 on 600 × 300 becomes 0.5 and is drawn as 150 again. For
 * a cut figure the given `y` is ignored; its middle goes to 1 - 75 / 300 = 0.75, which puts its
 * lower edge on the picture's.
 */
const landscapeWith = (ground: Ground, cast: Cast, width: number, height: number, seed: number): string => {
  const shorter = Math.min(width, height);
  return stage(
    {
      ground,
      cast: cast.map(([thing, x, y, size]) => ({
        thing,
        x,
        y: isCut(thing) ? 1 - size / 2 / height : y,
        size: size / shorter,
      })),
    },
    width,
    height,
    seed,
  );
};

interface Place {
  top: number;
  /**
   * The height really given, which for a growing block can be more than it asked for.
   */
  high: number;
  left: number;
  width: number;
  colour: Colour;
  /** As in an answer key: with everything that a pupil has to find. */
  isSolved: boolean;
}

export interface Block {
  /**
   * Height in page units without the gap that follows; for a growing block it is the least it
   * gets.
   */
  high: number;
  /** Takes what the other blocks leave. */
  grows?: boolean;
  /**
   * Has to keep between `top` and `top + high`, since the page does not clip its blocks.
   */
  draw(place: Place): string;
}

const pen = '#d2452f';
/**
 * One row that starts at `x` and shrinks if it must: text 400 wide at size 30 gets 30 × 300 / 400
 * = 22.5 in a width of 300. As the fitting is done here, `words` gets no limit.
 */
const left = (text: string, x: number, y: number, size: number, width: number, fill: Colour = p.ink, weight = 600) =>
  words(text, x, y, {
    size: Math.min(size, (size * width) / widthOf(text, size)),
    width: Infinity,
    fill,
    weight,
    anchor: 'start',
  });
/**
 * The row distance of 1.3 sizes also stands in `read`, which needs it to tell its height
 * beforehand. The two must change together.
 */
const rowsOf = (text: string, size: number, width: number, x: number, y: number, fill: Colour = p.ink, weight = 600) =>
  wrap(text, size, width)
    .map((row, index) => left(row, x, y + index * size * 1.3, size, width, fill, weight))
    .join('');
/**
 * The middles, not the edges, of equal columns centred in the place. Three columns of 100 in a
 * place 600 wide that starts at 50 give 250, 350 and 450.
 */
const boxes = (count: number, wide: number, { left, width }: Place) =>
  Array.from({ length: count }, (_, index) => left + (width - count * wide) / 2 + (index + 0.5) * wide);

/** An exercise begins: its number, and what to do. `indent` and `high` leave room for something to touch. */
export const ask = (number: number, text: string, { indent = 0, high = 46 } = {}): Block => ({
  high,
  draw: ({ top, left: x, width, colour }) =>
    circle(x + indent + 21, top + 23, 21, colour) +
    words(String(number), x + indent + 21, top + 33, { size: 28, width: 40, fill: p.white }) +
    left(text, x + indent + 56, top + 33, 29, width - indent - 60, p.ink, 800),
});

export const read = (text: string, size = 30): Block => {
  // Counted before the place is known, for a width of 600, which is what a page 700 wide leaves
  // between its margins. On a narrower page `rowsOf` would wrap into more rows than `high` has
  // room for.
  const rows = wrap(text, size, 600).length;
  return { high: rows * size * 1.3 + 6, draw: ({ top, left: x, width }) => rowsOf(text, size, width, x, top + size, p.ink) };
};

/** A verse, line by line. */
export const verse = (rows: string[]): Block => ({
  high: rows.length * 44 + 44,
  draw: ({ top, high, left: x, width }) =>
    box(x, top, width, high, 26, '#e8f5fc') +
    rows
      .map((row, index) => words(row, x + width / 2, top + 56 + index * 44, { size: 32, width: width - 60, weight: 700 }))
      .join(''),
});

/** Where those are looking at us who may say something. */
const facesOf = (cast: Cast, width: number, height: number): [x: number, y: number][] =>
  cast.flatMap(([name, x, y, size]) =>
    name in people
      ? [[x * width, height - size * 0.56] as [number, number]]
      : name in groups || name === 'owl'
        ? [[x * width, y * height] as [number, number]]
        : [],
  );

/** From the middle of a speech bubble towards the nearest face, a little beyond its edge. */
function pointer(x: number, y: number, wide: number, high: number, faces: [x: number, y: number][]): string {
  const distance = ([toX, toY]: [number, number]) => Math.hypot(toX - x, toY - y);
  // Without faces the point straight below is used, so the tail points down. `toSorted` returns a
  // new list and leaves the given one in its order.
  const [face = [x, y + high]] = faces.toSorted((one, other) => distance(one) - distance(other));
  // A face exactly in the bubble's middle has distance 0; dividing by 1 instead avoids NaN in the
  // path.
  const far = distance(face) || 1;
  const [sideways, down] = [(face[0] - x) / far, (face[1] - y) / far];
  // How far the ray runs from the middle until it leaves the bubble, through whichever side it
  // meets first. For a bubble of 200 × 60 and the direction (0.6, 0.8) that is min(100 / 0.6, 30 /
  // 0.8) = 37.5. The 0.01 prevents a division by 0 when the direction is level or upright.
  const edge = Math.min(wide / 2 / Math.max(Math.abs(sideways), 0.01), high / 2 / Math.max(Math.abs(down), 0.01));
  // The tail starts 14 inside the edge, where the bubble drawn after it covers its base, and its
  // tip ends 24 outside.
  const [from, to] = [edge - 14, edge + 24];
  // (-down, sideways) is at right angles to the direction, so the two corners lie 14 to either
  // side of the ray.
  const corner = (side: number) => `${round(x + sideways * from - down * side)} ${round(y + down * from + sideways * side)}`;
  return shape(`M${corner(14)}L${round(x + sideways * to)} ${round(y + down * to)}L${corner(-14)}z`, p.white);
}

/** A picture between the edges of the text. */
export const scene = (kind: Ground, figures: Cast, say: [text: string, x: number, y: number][] = [], high = 300): Block => ({
  high,
  grows: true,
  draw: ({ top, high: tall, left: x, width }) => {
    // The clip path is found by its id, so frames on one page need different ones; their tops
    // differ, as they stand below each other.
    const frame = `frame${Math.round(top)}`;
    const bubbles = say
      .map(([text, at, down]) => {
        const wrapped = wrap(text, 26, 230);
        const rows = wrapped.length === 2 ? halves(text, 1) : wrapped;
        const wide = Math.max(...rows.map((row) => widthOf(row, 26))) + 44;
        // 32 for each row and 22 for the padding: two rows make 86.
        const height = rows.length * 32 + 22;
        // `down` sets the lower edge of the bubble, so longer text grows upwards. At 0.4 of a
        // frame 300 high, two rows reach from 34 to 120.
        const [middle, under] = [round(at * width), round(down * tall)];
        return (
          pointer(middle, under - height / 2, wide, height, facesOf(figures, width, tall)) +
          box(middle - wide / 2, under - height, wide, height, 22, p.white) +
          rows
            .map((row, index) =>
              words(row, middle, under - height + 36 + index * 32, { size: 26, width: wide - 24, weight: 700 }),
            )
            .join('')
        );
      })
      .join('');
    // The group moves the origin to the frame's corner, so landscape and bubbles are drawn without
    // `x` and `top`. The seed comes from the position and the ground's name: a 'pond' at top 102
    // gets 102 + 4 = 106, and gets it again each time as long as nothing above it changes the
    // layout.
    return `<clipPath id="${frame}"><rect width="${width}" height="${round(tall)}" rx="26"/></clipPath><g transform="translate(${x} ${round(top)})" clip-path="url(#${frame})">${landscapeWith(kind, figures, width, tall, Math.round(top) + kind.length)}${bubbles}</g>`;
  },
});

/** People who speak in turn, one from each side. */
export const talk = (...lines: [who: Figure, text: string][]): Block => ({
  high: lines.length * 98,
  draw: ({ top, left: x, width }) =>
    lines
      .map(([who, text], index) => {
        const y = top + index * 98;
        const isLeft = index % 2 === 0;
        // Each speaker takes 112 at their own side. The bubble is `width - 112` wide either way,
        // so on the right it starts at the left edge of the text.
        const bubble = isLeft ? x + 112 : x;
        // The bubble is 84 high and holds two rows, with baselines at 40 and 74; a single row sits
        // at 56. A third would fall to 108, below the bubble and into the next speaker's part, so
        // texts have to be short enough.
        const rows = wrap(text, 28, width - 160);
        return (
          circle(isLeft ? x + 44 : x + width - 44, y + 45, 44, '#dff1fb') +
          place(figures[who], isLeft ? x + 44 : x + width - 44, y + 45, 76) +
          shape(
            isLeft ? `M${bubble + 4} ${y + 34}l-18 12l18 12z` : `M${bubble + width - 116} ${y + 34}l18 12l-18 12z`,
            '#fff0cf',
          ) +
          box(bubble, y + 4, width - 112, 84, 26, '#fff0cf') +
          rows.map((row, line) => left(row, bubble + 24, y + (rows.length > 1 ? 40 : 56) + line * 34, 28, width - 160)).join('')
        );
      })
      .join(''),
});

/** Pictures to name, number, tick or buy: below each its word, or a place for the answer. */
export const pictures = (
  list: [figure: Figure, text: string, answer?: string][],
  { columns = list.length, size = 110, frame = 'line' as 'line' | 'box' | 'none' } = {},
): Block => {
  const rows = Math.ceil(list.length / columns);
  // The 62 below the picture hold its word, box or line; `under` is measured within them.
  const tall = size + 62;
  return {
    high: rows * tall,
    draw: (at) => {
      const wide = at.width / columns;
      const middles = boxes(columns, wide, at);
      return list
        .map(([name, text, answer], index) => {
          const x = middles[index % columns] ?? 0;
          const y = at.top + Math.floor(index / columns) * tall;
          const under = y + size + 36;
          // Whether an answer is given makes the picture a question, not what it says: even an
          // empty one counts. Without it the text is a plain caption, the same in page and key.
          const isOpen = answer !== undefined;
          // A box goes with every open picture, but a line only where no text is shown, since a
          // word would otherwise stand on it.
          const place_ =
            frame === 'box' && isOpen
              ? box(x - 25, under - 28, 50, 44, 8, '#8fa3b5') + box(x - 22, under - 25, 44, 38, 6, p.white)
              : frame === 'line' && isOpen && text === ''
                ? line(`M${x - wide * 0.36} ${under + 6}h${wide * 0.72}`, '#8fa3b5', 2.5)
                : '';
          // In the key the answer replaces the text instead of standing next to it.
          const shown = isOpen && at.isSolved ? answer : text;
          return (
            box(x - wide / 2 + 6, y, wide - 12, size + 6, 20, '#eef6fa') +
            place(figures[name], x, y + size / 2 + 3, size * 0.86) +
            place_ +
            words(shown, x, under + 2, { size: 29, width: wide - 20, weight: 700, fill: isOpen && at.isSolved ? pen : p.ink })
          );
        })
        .join('');
    },
  };
};

/** Sentences with a gap, "___", and what belongs there. */
export const gaps = (...list: [text: string, answer: string][]): Block => ({
  high: list.length * 56,
  draw: ({ top, left: x, width, isSolved }) =>
    list
      .map(([text, answer], index) => {
        const y = top + index * 56 + 36;
        // One gap per sentence: only the parts before and after the first "___" are used, up to
        // the next one. Without a gap in the text, the line goes to its end.
        const [before = '', after = ''] = text.split('___');
        // Measured at 28, the size of the printed text. The trailing space is cut off and replaced
        // by a fixed 8, so the line starts equally far from the last word.
        const from = x + 36 + widthOf(before.trimEnd(), 28) + 8;
        // The same in page and key, so nothing moves when the answer is filled in. An answer 40
        // wide still gets a line of 90.
        const wide = Math.max(widthOf(answer, 28) + 20, 90);
        return (
          left(`${index + 1}`, x, y, 28, 30, '#7b8da0', 800) +
          left(before, x + 36, y, 28, width) +
          line(`M${round(from)} ${y + 7}h${round(wide)}`, '#8fa3b5', 2.5) +
          (isSolved ? words(answer, from + wide / 2, y, { size: 28, width: wide, fill: pen, weight: 700 }) : '') +
          left(after, from + wide + (after.startsWith(' ') ? 8 : 2), y, 28, width)
        );
      })
      .join(''),
});

/** Things to tick, each at the end of its line. */
export const ticks = (...list: [text: string, isRight?: boolean][]): Block => ({
  high: list.length * 54,
  // The tick needs both the key and a line marked as right. The box is a grey square of 34 with a
  // white one of 28 on it, which leaves a border of 3.
  draw: ({ top, left: x, width, isSolved }) =>
    list
      .map(([text, isRight], index) => {
        const y = top + index * 54;
        return (
          box(x, y + 2, width, 48, 14, index % 2 ? '#f4f8fa' : '#eaf4f9') +
          left(text, x + 20, y + 36, 28, width - 90) +
          box(x + width - 48, y + 9, 34, 34, 8, '#8fa3b5') +
          box(x + width - 45, y + 12, 28, 28, 6, p.white) +
          (isSolved && isRight ? line(`M${x + width - 40} ${y + 25}l8 9l14 -18`, pen, 5) : '')
        );
      })
      .join(''),
});

/** Words to choose from. */
export const bank = (...list: string[]): Block => ({
  high: 56,
  draw: ({ top, left: x, width }) => {
    const each = list.map((word) => widthOf(word, 27) + 30);
    // Stretches or squeezes all words by one factor so that they fill the row exactly: 90 and 210
    // in a width of 600 become 180 and 420.
    const share = width / each.reduce((sum, wide) => sum + wide, 0);
    let from = x;
    return list
      .map((word, index) => {
        const wide = (each[index] ?? 0) * share;
        // Moved on before drawing, so `from` is now the right edge of this word and its left edge
        // is `from - wide`.
        from += wide;
        return (
          box(from - wide + 5, top + 2, wide - 10, 50, 25, '#ffe9b3') +
          words(word, from - wide / 2, top + 36, { size: 27, width: Infinity, weight: 700 })
        );
      })
      .join('');
  },
});

/** Lines to write on. */
export const lines = (count: number): Block => ({
  high: count * 50,
  draw: ({ top, left: x, width }) =>
    Array.from({ length: count }, (_, index) => line(`M${x} ${top + 42 + index * 50}h${width}`, '#b9c8d4', 2)).join(''),
});

/** An empty frame to draw in. */
export const frame = (high = 260): Block => ({
  high,
  grows: true,
  draw: ({ top, high: tall, left: x, width }) =>
    `<rect x="${x}" y="${round(top)}" width="${width}" height="${round(tall)}" rx="26" fill="${p.white}" stroke="#8fa3b5" stroke-width="3" stroke-dasharray="12 10"/>`,
});

/** Any drawing, made for a field of its own. */
export const drawn = (high: number, draw: (place: Place) => string, grows = false): Block => ({ high, grows, draw });

/** A place on the page where the app lays something to touch: printed as a pad with its name below. */
export interface Spot {
  name: string;
  /**
   * Upper left corner in page units, not relative to a block. Blocks know nothing of the spots, so
   * they must leave the room themselves, as `ask` can with `indent` and `high`.
   */
  x: number;
  y: number;
  width: number;
  height: number;
}

const pad = ({ name, x, y, width, height }: Spot): string => {
  const middle = x + width / 2;
  const parts = name.split(' ');
  // Rounded up, so the first row gets the odd word: three words become two and one. This matters
  // only for names of more than 11 characters.
  const half = Math.ceil(parts.length / 2);
  const rows = name.length > 11 ? [parts.slice(0, half).join(' '), parts.slice(half).join(' ')] : [name];
  // The wider of two needs: the thing with 10 on each side, or the longest row with 9 on each
  // side.
  const wide = Math.max(width + 20, Math.max(...rows.map((row) => widthOf(row, 19))) + 18);
  return (
    box(middle - wide / 2, y - 8, wide, height + 16 + rows.length * 22, 16, 'rgba(255,255,255,0.94)') +
    circle(middle, y + height / 2, Math.max(width, height) / 2 + 4, '#ffe9b3') +
    rows
      .map((row, index) =>
        words(row, middle, y + height + 20 + index * 21, { size: 19, width: wide - 8, weight: 700, fill: '#39506a' }),
      )
      .join('')
  );
};

export interface SchoolPage {
  title: string;
  blocks: Block[];
  /** Baseline of the title; the blocks begin below it. */
  titleAt?: number;
}

interface Print {
  width: number;
  height: number;
  colour: Colour;
  /** Kept free at the lower edge, where lesson buttons lie. */
  foot: number;
  isSolved?: boolean;
}

/**
 * The 600 in `read` rests on this value.
 */
const margin = 50;

/** One inner page of a book. Odd pages lie on the left. */
export function schoolPage(page: SchoolPage, number: number, spots: Spot[], print: Print): string {
  const { width, height, colour, foot, isSolved = false } = print;
  const { titleAt = 78, blocks } = page;
  const start = titleAt + 24;
  // What title, foot and blocks leave over. It is negative if the blocks are too high; then gap
  // and growth are 0 and nothing shrinks.
  const free = height - foot - start - blocks.reduce((sum, block) => sum + block.high, 0);
  // Space is shared evenly but never above 22. Five blocks with 60 left get gaps of 12; with 200
  // left they get 22 each, and 90 remain.
  const gap = Math.max(0, Math.min(22, free / blocks.length));
  const growing = blocks.filter((block) => block.grows).length;
  // The rest goes to the growing blocks in equal parts, so two of them get 45 each of those 90.
  // Without one it stays empty above the foot.
  const more = growing > 0 ? Math.max(0, free - gap * blocks.length) / growing : 0;
  // Carried from block to block, so they have to be drawn in the order of the list.
  let top = start;
  const content = blocks.map((block) => {
    const high = block.high + (block.grows ? more : 0);
    const drawing = block.draw({ top, high, left: margin, width: width - 2 * margin, colour, isSolved });
    top += high + gap;
    return drawing;
  });
  const corner = number % 2 ? margin : width - margin;
  // The pads come after the blocks and lie on top of them. The key has no page number.
  return picture(
    width,
    height,
    `<rect width="${width}" height="${height}" fill="#fffefa"/>` +
      box(0, 0, width, 16, 0, colour) +
      words(page.title, margin, titleAt, { size: 48, width: width - 2 * margin, fill: colour, anchor: 'start' }) +
      content.join('') +
      spots.map(pad).join('') +
      (isSolved
        ? ''
        : circle(corner, height - 40, 25, colour) +
          words(String(number), corner, height - 30, { size: 28, width: 44, fill: p.white })),
  );
}

/** The front of a book: its name over a landscape. */
export interface Cover {
  title: string;
  subtitle: string;
  ground: Ground;
  figures: Cast;
}

/**
 * The title's length is the seed, so a cover keeps its landscape until its title changes length.
 * The title's size follows the height up to 104: a cover 700 high gets 84.
 */
export const coverPage = ({ title, subtitle, ground: kind, figures }: Cover, { width, height, colour }: Print): string =>
  picture(
    width,
    height,
    landscapeWith(kind, figures, width, height, title.length) +
      words(title, width / 2, height * 0.15, {
        size: Math.min(104, height * 0.12),
        width: width * 0.9,
        fill: colour,
        halo: p.white,
      }) +
      words(subtitle, width / 2, height * 0.15 + 62, { size: 38, width: width * 0.8, fill: colour, halo: p.white }),
  );
