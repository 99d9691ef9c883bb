/*
 * Builds pages as strings of HTML, for question games, picture books and a box of buttons, and an
 * SVG tile for a game. Helpers turn the data into sections and cards, supply adds the drawings
 * these refer to, and page takes the result with a script for the browser. Markup and script meet
 * through ids and data attributes: data-right marks the answer, data-hides the picture to cover,
 * data-word the sound to play. A name changed on one side has to change on the other, as the type
 * checker doesn't see inside the strings.
 */
import type { Book, BookPage, Placed, Shown } from '../data/glimra/books.ts';
import type { Card, Question } from '../data/glimra/games.ts';
import { type Figure, figures } from './figures.ts';
import { glimraPlaces } from './glimraPlaces.ts';
import { box, type Colour, circle, oval, palette as p, picture, place, round } from './kit.ts';
import { page } from './pages.ts';
import { cast, type Ground, ground } from './scenes.ts';
import { seaThings } from './seaThings.ts';
import { afloat } from './water.ts';

/** The books and games of Glimra, each a page that stands alone, and the pictures of its games. */

const drawings = { ...figures, ...seaThings };

/** What a word is called in its sound file and on the page. */
const wordOf = (thing: Shown) => thing.toLowerCase();

/**
 * Holds a reference, while the drawing itself comes from supply, which finds it by this exact
 * text. Another attribute before href would hide the reference from that search and leave an empty
 * picture. answerCard and drawn rewrite parts of this string too.
 */
const use = (thing: Shown) => `<svg viewBox="0 0 100 100" aria-hidden="true"><use href="#${thing}"/></svg>`;

/** Every thing stands in the page once, however often it is shown. */
const supply = (content: string) => {
  // The set keeps a name once, in order of first use, so a cat on four cards needs one symbol.
  // Names have to be keys of drawings, as the cast checks nothing while the program runs.
  const names = [...new Set(Array.from(content.matchAll(/<use href="#(\w+)"/g), ([, name]) => name as Shown))];
  const symbols = names.map((name) => `<symbol id="${name}" viewBox="0 0 100 100">${drawings[name]}</symbol>`);
  return `<svg width="0" height="0" style="position:absolute">${symbols.join('')}</svg>${content}`;
};

/** No sun shines in it: there may be one among the answers. */
const backdrop = (kind: Ground, seed: number) =>
  `<svg class="scene" viewBox="0 0 1280 720" preserveAspectRatio="xMidYMid slice" aria-hidden="true">${ground(1280, 720, kind, seed, ['sun'])}</svg>`;

/**
 * Shared by the question games and the books. The rule for hidden needs its !important because a
 * class such as round sets its own display, which would otherwise beat the hidden attribute and
 * keep the button in sight. Sections cover the whole screen, so round buttons carry a z-index to
 * stay above them. Late answers and gone pictures use visibility, not display, so their room stays
 * and nothing jumps.
 */
const style = `<style>
body{font-weight:700}
[hidden]{display:none!important}
.round{position:fixed;z-index:2;display:grid;place-content:center;width:max(13vmin,48px);height:max(13vmin,48px);border-radius:50%;font-size:max(8vmin,28px);line-height:1;color:#fff;box-shadow:0 .9vmin 0 rgba(30,50,80,.2)}
.round svg{width:7vmin;height:7vmin}
#leave{top:3vmin;left:3vmin;background:${p.coral}}
section{position:fixed;inset:0;padding:15vmin 4vmin 4vmin}
h1{font-size:max(7vmin,20px)}
.look{display:flex;gap:2vmin;justify-content:center;flex-wrap:wrap;max-width:120vmin}
.look i{position:relative;width:20vmin;height:20vmin;padding:1.5vmin;border-radius:4vmin;background:#e6f5fc;box-shadow:0 .9vmin 0 rgba(30,50,80,.14)}
.look i svg{width:100%;height:100%}
.look i.gone svg{visibility:hidden}
.look i.gone::after{content:"?";position:absolute;inset:0;display:grid;place-content:center;border-radius:4vmin;background:#fff;color:${p.plum};font-size:12vmin}
.pond{justify-content:flex-start;padding-top:5vmin}
.pond .answers .card{width:22vmin;height:22vmin}
.answers.late{visibility:hidden}
.answers .card{width:min(30vmin,17vw);height:min(30vmin,17vw);padding:2vmin;font-size:max(14vmin,40px);font-weight:800;color:${p.sea}}
.say{width:20vmin;height:20vmin;border-radius:50%;background:${p.plum};color:#fff;font-size:11vmin}
.say svg{width:13vmin;height:13vmin}
.stars{display:flex;gap:3vmin}
.stars svg{width:24vmin;height:24vmin;filter:grayscale(1) opacity(.35)}
.stars svg.on{filter:none;animation:hop .6s}
.answers .word{width:auto;height:auto;padding:3vmin 6vmin;font-size:max(7vmin,20px);color:#fff;background:${p.plum}}
</style>`;

const sign = (path: string) =>
  `<svg viewBox="0 0 24 24" fill="none" stroke="currentColor" stroke-width="3.4" stroke-linecap="round" stroke-linejoin="round" aria-hidden="true"><path d="${path}"/></svg>`;
const signs = { back: sign('M15 4l-8 8l8 8'), next: sign('M9 4l8 8l-8 8'), say: sign('M4 9v6h4l5 4V5L8 9zM17 9q2 3 0 6') };

const leave = (call: string, label: string) =>
  `<button class="round" id="leave" aria-label="${label}" onclick="${call}()">${signs.back}</button>`;

/**
 * The card at index 0 gets the mark of the right answer, so the data has to list the right one
 * first, and the cards have to be made before turned moves them. A text, when given, replaces both
 * picture and label.
 */
const answerCard = ({ thing, size = 1, text }: Card, index: number) => {
  // The size goes into the label so that cards with the same thing can be told apart by name: 1
  // gives 'duck', 0.5 'duck, small' and 0.7 'duck, middle'.
  const name = text ?? (size === 1 ? wordOf(thing) : `${wordOf(thing)}, ${size < 0.6 ? 'small' : 'middle'}`);
  // With display:contents the span makes no box of its own, so the percentages are measured
  // against the card.
  const content =
    text ??
    `<span style="display:contents;--size:${size}">${use(thing).replace('<svg', `<svg style="width:${size * 100}%;height:${size * 100}%"`)}</span>`;
  return `<button class="card" aria-label="${name}"${index === 0 ? ' data-right' : ''}>${content}</button>`;
};

/** Right answers stand in another place each time. */
const turned = (list: string[], by: number) => [...list.slice(by % list.length), ...list.slice(0, by % list.length)];

/** On the pond behind the page, where no screen cuts them off. */
const swimmingDucks = (count: number) => {
  // Up to five ducks swim in one row. From six on they split, with an odd one in the upper row: 7
  // becomes 4 and 3.
  const rows = count > 5 ? [Math.ceil(count / 2), Math.floor(count / 2)] : [count];
  const ducks = rows.flatMap((length, row) =>
    Array.from({ length }, (_, index) => {
      // A row is centred on 640, the middle of the scene. Two rows shift by 30 in opposite
      // directions, so that equal rows don't stand in line: for 6 the upper starts at 442 and the
      // lower at 502.
      const x = 640 + (index - (length - 1) / 2) * 168 + (rows.length > 1 ? row * 60 - 30 : 0);
      return place(afloat('duck', `-${count}`), x, (rows.length > 1 ? 502 + row * 92 : 545) + (index % 2) * 10, 136);
    }),
  );
  return `<svg class="scene" viewBox="0 0 1280 720" preserveAspectRatio="xMidYMid slice" aria-hidden="true">${ducks.join('')}</svg>`;
};

/**
 * The section starts hidden until ask uncovers it in its turn. The text goes into an attribute as
 * it is, so it can't hold a double quote.
 */
const questionSection = ({ text, word, ducks, look = [], hidden, answers }: Question, index: number) => {
  // Compared with ===, so that hidden may be 0 for the first picture, while undefined matches
  // none.
  const shown = look.map(({ thing }, place) => `<i${place === hidden ? ' data-hides' : ''}>${use(thing)}</i>`);
  // data-text keeps the question, because ask may put 'What is missing?' into the heading and
  // needs the first wording back for another round. The answers turn by index * 2 + 1: with three
  // answers the right one stands last in the first question, first in the second and in the middle
  // in the third. The button for listening stays outside the answers, so a tap on it doesn't count
  // as one.
  return `<section class="question${ducks ? ' pond' : ''}" hidden${word ? ` data-word="${wordOf(word)}"` : ''}>${ducks ? swimmingDucks(ducks) : ''}<h1 data-text="${text}">${text}</h1>
${word ? `<button class="card say" aria-label="Listen again">${signs.say}</button>` : ''}${shown.length ? `<div class="look">${shown.join('')}</div>` : ''}
<div class="answers">${turned(answers.map(answerCard), index * 2 + 1).join('')}</div></section>`;
};

/**
 * showResult fills the empty heading and lights Math.round(score / 33) of the three stars: 100
 * gives 3, 50 gives 2 and 16 gives 0. The script looks the section up by id, so a page may hold it
 * once.
 */
const result = (buttons: string) =>
  `<section id="result" hidden><h1></h1><div class="stars">${use('star').repeat(3)}</div><div class="answers">${buttons}</div></section>`;

/** In every page: says words, asks questions one after the other, and shows how it went. */
const script = `
const say = (word) => new Audio('../../words/' + word + '.mp3').play().catch(() => {});
const all = (selector, within = document) => [...within.querySelectorAll(selector)];
function ask(sections, end) {
  let right = 0;
  const begin = (place) => {
    const section = sections[place];
    if (!section) return end(Math.round((100 * right) / sections.length));
    const title = section.querySelector('h1'), hides = section.querySelector('[data-hides]'), answers = section.querySelector('.answers');
    all('.right,.wrong,.gone', section).forEach((card) => card.classList.remove('right', 'wrong', 'gone'));
    title.textContent = title.dataset.text;
    section.hidden = false;
    if (section.dataset.word) say(section.dataset.word);
    if (hides) {
      answers.classList.add('late');
      setTimeout(() => { hides.classList.add('gone'); answers.classList.remove('late'); title.textContent = 'What is missing?'; }, 2500);
    }
    section.onclick = ({ target }) => {
      if (target.closest('.say')) return say(section.dataset.word);
      const card = target.closest('.answers button');
      if (!card) return;
      section.onclick = null;
      const isRight = 'right' in card.dataset;
      if (isRight) right++;
      else card.classList.add('wrong');
      section.querySelector('[data-right]').classList.add('right');
      setTimeout(() => { section.hidden = true; begin(place + 1); }, 1000);
    };
  };
  begin(0);
}
function showResult(level, score) {
  const section = document.getElementById('result');
  section.hidden = false;
  section.querySelector('h1').textContent = score === 100 ? 'Well done!' : score > 50 ? 'Very good!' : score > 0 ? 'Good try!' : 'Try again!';
  all('.stars svg', section).forEach((star, index) => star.classList.toggle('on', index < Math.round(score / 33)));
  SendScore(level, score);
}`;

/** Three levels of questions. */
export function questionGame(name: string, kind: Ground, levels: Question[][], seed: number): string {
  // Levels count from 1, because the click handler takes 0 and NaN as a tap beside the buttons. A
  // level needs at least one question, as ask divides by their number: two right out of three
  // gives 67.
  const choices = levels
    .map((_, index) => `<button class="card" aria-label="Level ${index + 1}" data-level="${index + 1}">${index + 1}</button>`)
    .join('');
  const content = `${backdrop(kind, seed)}${style}
${leave('BackToGame', 'Back to the games')}
<section id="levels"><h1>${name}</h1><div class="answers">${choices}</div></section>
${levels.map((questions, index) => `<div data-questions="${index + 1}">${questions.map(questionSection).join('')}</div>`).join('')}
${result(`<button class="card word" id="again">Play again</button>`)}`;
  // supply has to see the finished content, since it adds symbols just for the references it finds
  // there. Play again brings back the choice of levels, and ask takes the marks of the last round
  // off the cards.
  return page(
    name,
    supply(content),
    `${script}
const levels = document.getElementById('levels');
levels.onclick = ({ target }) => {
  const level = Number((target.closest('button') || { dataset: {} }).dataset.level);
  if (!level) return;
  levels.hidden = true;
  ask(all('[data-questions="' + level + '"] section'), (score) => showResult(level, score));
};
document.getElementById('again').onclick = () => { document.getElementById('result').hidden = true; levels.hidden = false; };`,
  );
}

/** A thing as it is in its place: with its shadow, or with the water around it. */
const drawn = ({ thing, how }: Placed) => {
  // Figures that float are drawn by afloat. A floating sea thing falls through to the plain
  // reference and gets neither water nor shadow here.
  if (how === 'floats' && thing in figures)
    return `<svg viewBox="0 0 100 100" aria-hidden="true">${afloat(thing as Figure)}</svg>`;
  // The shadow is centred at 94 of 100, the height at which bookSection sets the foot of a thing.
  // It goes in before the reference, so it is painted underneath.
  const shadow = how === 'stands' ? oval(50, 94, 38, 5, 'rgba(30,60,60,0.2)') : '';
  return use(thing).replace('<use', `${shadow}<use`);
};

const bookSection = ({ title, place, things }: BookPage, index: number) => {
  const shown = things.map((placed) => {
    const { thing, x, foot, size } = placed;
    // Turns points of the 1280 × 720 scene into percentages, so things keep their place on the
    // backdrop at another size. x is the middle and foot the ground line. For x 640, foot 600 and
    // size 200 it gives about 42.2% left, 57.2% top and 15.6% width; the height follows from the
    // square aspect ratio in the style.
    const at = `left:${round((x - size / 2) / 12.8)}%;top:${round((foot - size * 0.94) / 7.2)}%;width:${round(size / 12.8)}%`;
    return `<button class="thing" aria-label="${wordOf(thing)}" data-word="${wordOf(thing)}" style="${at}">${drawn(placed)}<b></b></button>`;
  });
  return `<section class="leaf"${index ? ' hidden' : ''}><div class="place"><svg viewBox="0 0 1280 720" aria-hidden="true">${glimraPlaces[place](index + 11)}</svg>${shown.join('')}</div><h1>${title}</h1></section>`;
};

/** A picture book: whatever is tapped says its name. */
export function bookPage(name: string, { pages, asked = [] }: Book): string {
  const questions = asked.map((thing) => {
    // The wrong answers come from the first page that shows the thing. On a page with cat, sun and
    // duck, asking for sun gives sun, cat, duck, with the right one in front as answerCard
    // expects. A thing on no page would stand alone as the one answer.
    const others = pages.map(({ things }) => things.map((each) => each.thing)).find((things) => things.includes(thing)) ?? [];
    return {
      text: `Where is the ${wordOf(thing)}?`,
      answers: [thing, ...others.filter((other) => other !== thing)].map((each) => ({ thing: each })),
    };
  });
  // The place is as wide as the screen or 177.78vh, whichever is more. As 16:9 is about 1.7778, it
  // covers the screen in both directions and is cut equally at opposite edges.
  const content = `${backdrop('party', 2)}${style}<style>
.leaf{justify-content:flex-start;padding-top:4vmin}
.leaf h1{position:relative;background:#ffeebd}
.place{position:absolute;left:50%;top:50%;width:max(100vw,177.78vh);aspect-ratio:16/9;transform:translate(-50%,-50%)}
.place>svg{position:absolute;inset:0;width:100%;height:100%}
.thing{position:absolute;aspect-ratio:1;background:none}
.thing svg{width:100%;height:100%;overflow:visible}
.thing.said svg{animation:hop .5s}
.thing b{position:absolute;left:50%;top:92%;z-index:1;transform:translateX(-50%);padding:0 3vmin;border-radius:3vmin;background:${p.sun};font-size:6.4vmin;white-space:nowrap}
.thing b:empty{display:none}
.turn{top:50%;margin-top:-6vmin;background:${p.orange}}#back{left:3vmin}#next{right:3vmin}
</style>${leave('BackToDictionary', 'Back to the books')}
${pages.map(bookSection).join('')}${questions.map(questionSection).join('')}
${questions.length ? result('') : ''}
<button class="round turn" id="back" aria-label="Page before">${signs.back}</button><button class="round turn" id="next" aria-label="Next page">${signs.next}</button>`;
  // The script counts one place past the last page: with 4 pages, place 4 hides both arrows and
  // starts the questions. Without questions the last page has no next arrow, so ask isn't reached
  // with an empty list. Reading offsetWidth between removing and adding the class makes the
  // browser work out the layout, so the hop plays again on a second tap. The final replace depends
  // on the exact viewport text in the page and changes nothing if that differs.
  const whole = page(
    name,
    supply(content),
    `${script}
const leaves = all('.leaf'), questions = all('.question'), back = document.getElementById('back'), next = document.getElementById('next');
let place = 0;
function show(to) {
  leaves[place].hidden = true;
  place = to;
  const isOver = place === leaves.length;
  back.hidden = place === 0 || isOver;
  next.hidden = isOver || (place === leaves.length - 1 && questions.length === 0);
  if (!isOver) leaves[place].hidden = false;
  else ask(questions, (score) => showResult(1, score));
}
back.onclick = () => show(place - 1);
next.onclick = () => show(place + 1);
document.addEventListener('click', ({ target }) => {
  const thing = target.closest('.thing');
  if (!thing) return;
  thing.classList.remove('said');
  void thing.offsetWidth;
  thing.classList.add('said');
  thing.querySelector('b').textContent = thing.dataset.word;
  say(thing.dataset.word);
});
show(0);`,
  );
  // Books are drawn for one width, whatever the screen.
  return whole.replace('width=device-width,initial-scale=1', 'width=1280');
}

/** Every function that a page can call has a large button here. */
export function buttonBoxPage(name: string): string {
  const button = (call: string, colour: Colour) =>
    `<button class="card call" style="background:${colour}" onclick="${call}()">${call}</button>`;
  // The script finds the number by id, and the id also sets the limits: level starts at 1 and
  // can't go below it, score starts at 50 and stops at 0. A step past the top is held, so 100 and
  // 10 more stays 100.
  const choice = (label: string, id: string, most: number, step: number) =>
    `<label>${label}<button class="card step" aria-label="${label} down" data-for="${id}" data-step="${-step}">−</button><output id="${id}" data-most="${most}">${id === 'level' ? 1 : 50}</output><button class="card step" aria-label="${label} up" data-for="${id}" data-step="${step}">+</button></label>`;
  return page(
    name,
    `${backdrop('party', 4)}<style>
main{gap:3vmin;padding:3vmin}h1{font-size:max(6vmin,18px)}.row{display:flex;flex-wrap:wrap;gap:3vmin;justify-content:center;align-items:center}
.call{min-width:52vmin;padding:4vmin;font-size:max(6vmin,16px);font-weight:800;color:#fff}
label{display:flex;align-items:center;gap:2vmin;font-size:max(6vmin,16px);font-weight:800}
.step{width:max(12vmin,46px);height:max(12vmin,46px);font-size:8vmin;font-weight:800}output{min-width:2.2em;text-align:center}
</style><main><h1>${name}</h1><div class="row">${button('BackToHome', '#c2452f')}${button('BackToGame', '#6a4dc0')}${button('BackToDictionary', '#1672a8')}</div>
<div class="row">${choice('Level', 'level', 5, 1)}${choice('Score', 'score', 100, 10)}<button class="card call" style="background:#2b7d3f" id="send">SendScore</button></div></main>`,
    `const value = (id) => Number(document.getElementById(id).textContent);
for (const step of document.querySelectorAll('.step')) step.onclick = () => {
  const output = document.getElementById(step.dataset.for);
  const least = output.id === 'level' ? 1 : 0;
  output.textContent = Math.max(least, Math.min(Number(output.dataset.most), Number(output.textContent) + Number(step.dataset.step)));
};
document.getElementById('send').onclick = ({ target }) => { SendScore(value('level'), value('score')); target.classList.remove('sent'); void target.offsetWidth; target.classList.add('sent'); };`,
  );
}

/** A game's tile in the app. Without a thing it is the box of buttons. */
export function gamePicture(thing: Figure | null, kind: Ground, seed: number): string {
  const buttons = [p.coral, p.plum, p.blue, p.leaf].map((colour, index) => {
    // Two columns and two rows around 150, 100, the middle of the tile: index 3 lands at 192, 138.
    const [x, y] = [108 + (index % 2) * 84, 62 + Math.floor(index / 2) * 76];
    return (
      circle(x, y + 5, 32, 'rgba(30,50,80,0.25)') + circle(x, y, 32, colour) + circle(x - 9, y - 11, 8, 'rgba(255,255,255,0.4)')
    );
  });
  const middle = thing
    ? cast(300, 200, [{ thing, x: 0.5, y: 0.56, size: 0.74 }], kind)
    : box(50, 14, 200, 172, 30, 'rgba(255,255,255,0.85)') + buttons.join('');
  return picture(
    300,
    200,
    `<defs><clipPath id="frame"><rect width="300" height="200" rx="30"/></clipPath></defs><g clip-path="url(#frame)">${ground(300, 200, kind, seed)}${middle}</g>`,
  );
}
