/*
 * Builds complete HTML pages as strings: games with two questions, counting games, slides, films,
 * lesson indexes and notes. The builders put together a backdrop, some extra style and the
 * content, and `page` wraps them with the shared style and an inline script. `gamePage` and
 * `countingPage` both go through `questionPage`, whose script compares a button's `data-answer`
 * with the section's `data-right`. Games and films report through `sendScore` if the surrounding
 * window has such a function, and otherwise work without it. What varies in a game comes from its
 * seed, so the same arguments are meant to give the same page.
 */
import type { SlideTask } from '../data/books/kit.ts';
import { type Figure, figures } from './figures.ts';
import { dice, fonts, line, oval, palette as p, place, round, shape } from './kit.ts';
import { pageLetters } from './letters.ts';
import { cast, type Ground, ground } from './scenes.ts';
import { type Thing, things } from './things.ts';

/** The pages that content servers deliver: games, lesson pages, presentations. Each one stands alone, as such packages do. */

const drawing = (figure: Figure) => `<svg viewBox="0 0 100 100" aria-hidden="true">${figures[figure]}</svg>`;

/** The landscape behind a page; no second sun shines where the page shows one. */
const backdrop = (kind: Ground, seed: number, shown: readonly Figure[] = [], figures = '') =>
  `<svg class="scene" viewBox="0 0 1280 720" preserveAspectRatio="xMidYMid slice" aria-hidden="true">${ground(1280, 720, kind, seed, shown)}${figures}</svg>`;

/**
 * Sizes are in `vmin`, so a page keeps its proportions on any screen, and `max(…, 18px)` keeps
 * text readable on small ones. `section[hidden]` is needed because `display:flex` on sections
 * would otherwise override the browser's own rule for hidden elements and show all questions at
 * once. Builders add their `<style>` inside the content, after this one, and so win over rules of
 * equal weight; the colours of `.right` and `.wrong` are marked important to hold against those.
 */
const style = `${pageLetters}
*{box-sizing:border-box;margin:0;-webkit-tap-highlight-color:transparent}
html,body{height:100%;overflow:hidden}
body{font-family:${fonts};color:${p.ink};user-select:none}
.scene{position:fixed;inset:0;width:100%;height:100%;z-index:-1}
main,section{display:flex;flex-direction:column;align-items:center;justify-content:center;gap:3vmin}
main{height:100%;padding:8vmin 6vmin 4vmin}
section[hidden]{display:none}
h1{font-size:max(8vmin,18px);line-height:1.15;font-weight:800;text-align:center;background:#fff;border-radius:5vmin;padding:1.8vmin 5vmin;box-shadow:0 .8vmin 0 rgba(30,50,80,.14)}
button,a.card{font:inherit;color:inherit;border:0;cursor:pointer;text-decoration:none}
.answers{display:flex;gap:3vmin;justify-content:center;flex-wrap:wrap}
.card{background:#e6f5fc;border-radius:5vmin;box-shadow:0 1.2vmin 0 rgba(30,50,80,.18);display:flex;align-items:center;justify-content:center;transition:transform .12s,box-shadow .12s,background .2s}
.card:active{transform:translateY(.8vmin);box-shadow:0 .4vmin 0 rgba(30,50,80,.18)}
.card svg{display:block;width:100%;height:100%}
.card:focus-visible{outline:.8vmin solid ${p.sun}}
.picture{width:min(48vmin,20vw);height:min(48vmin,20vw);padding:3vmin}
.word{min-width:50vmin;padding:3vmin 5vmin;font-size:max(7vmin,18px);font-weight:800}
.big{width:50vmin;height:50vmin;padding:3vmin;background:#e6f5fc;border-radius:6vmin;box-shadow:0 1.2vmin 0 rgba(30,50,80,.14)}
.right{background:#d5f3c9!important}.wrong{background:#ffd9d2!important}
.right svg,.right{animation:hop .5s}
.wrong{animation:shake .4s}
@keyframes hop{40%{transform:translateY(-3vmin) scale(1.06)}}
@keyframes shake{25%{transform:translateX(-1.5vmin)}75%{transform:translateX(1.5vmin)}}
.dots{position:fixed;top:3vmin;left:50%;transform:translateX(-50%);display:flex;gap:1.6vmin}
.dots i{width:3vmin;height:3vmin;border-radius:50%;background:#fff;opacity:.6}.dots i.on{background:${p.sun};opacity:1}
@media(prefers-reduced-motion:reduce){*{animation:none!important;transition:none!important}}`;

/**
 * The script is placed after the content, since the scripts look up their elements at once.
 * `language` ends up in the `lang` attribute, where the script of `slidePage` reads it to choose a
 * voice.
 */
export const page = (title: string, content: string, script = '', language = 'en') =>
  `<!doctype html><html lang="${language}"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width,initial-scale=1"><title>${title}</title><style>${style}</style></head><body>${content}${script ? `<script>${script}</script>` : ''}</body></html>`;

/**
 * For text that is shown or read out. `data-answer` keeps the bare key, so "can" stays the answer
 * while its label says "watering can".
 */
const wordOf = (thing: Figure) => (thing === 'can' ? 'watering can' : thing);
/** Words that don't stand behind "a" or "an". */
const ownForms: Partial<Record<Figure, string>> = { sun: 'the sun', moon: 'the moon', rain: 'rain', rice: 'rice' };
/**
 * The article follows the first letter of the key, not of the words shown. That suits "can", which
 * becomes "a watering can", but a new key whose sound and letter differ, or whose shown name
 * starts differently, needs an entry in `ownForms`.
 */
const nameOf = (thing: Figure) => ownForms[thing] ?? `${/^[aeiou]/.test(thing) ? 'an' : 'a'} ${wordOf(thing)}`;

/** The first things that are asked for, mixed among all of them by the game's id. */
function mixed(list: Thing[], seed: number): Thing[] {
  // Each thing draws one number and is sorted by it. The numbers are fixed before sorting, because
  // a comparison that drew new ones each time would contradict itself. `map` makes a new array, so
  // the caller's list keeps its order, on which `gamePage` relies.
  const next = dice(seed);
  return list
    .map((thing) => ({ thing, order: next() }))
    .sort((one, other) => one.order - other.order)
    .map(({ thing }) => thing);
}

/** Where a game is played that has no place of its own. */
const fields: Ground[] = ['hills', 'road', 'garden', 'fields'];

/**
 * One screen of a game, turned into a `<section>` by `questionPage`.
 */
interface Question {
  /**
   * Shown as the heading and also read aloud from there, so it should make sense when heard.
   */
  text: string;
  /** What is asked about, and buttons that carry their answers as `data-answer`. */
  content: string;
  /**
   * Has to equal the `data-answer` of one button to the letter: after a wrong tap the script looks
   * that button up to mark it, and finding none would stop the game there.
   */
  right: string;
}

/** What a game says at its end, by the number of right answers. */
const results = {
  en: ['Try again!', 'Good! 1 of 2', 'Well done! 2 of 2'],
  vi: ['Em thử lại nhé!', 'Khá lắm! Em đúng 1 câu', 'Giỏi lắm! Em đúng cả 2 câu'],
};

/** Two questions with large answers. Ends by reporting its result. */
function questionPage(
  title: string,
  [first, second]: [Question, Question],
  scene: string,
  language: keyof typeof results,
): string {
  // `data-right` carries the answer into the page, where the script reads it back. The second
  // question starts hidden.
  const section = ({ text, content, right }: Question, isHidden = false) =>
    `<section data-right="${right}"${isHidden ? ' hidden' : ''}><h1>${text}</h1><div class="answers">${content}</div></section>`;
  // The third section holds the result and gets no listener. A tap sets `busy`, which blocks
  // further taps for the 900 ms in which the colours are shown; without it a quick second tap
  // would count again. Then the next section appears. After the first question its heading is
  // spoken; after the second, `right` picks the sentence and the score is sent. With one right
  // answer that is the sentence at index 1 and a score of 5 out of 10. Speech is wrapped in `try`,
  // so a browser without it can still play.
  return page(
    title,
    `${scene}<div class="dots"><i class="on"></i><i></i></div><main>${section(first)}${section(second, true)}<section hidden><h1 id="result"></h1><div class="answers"><div class="big">${drawing('star')}</div></div></section></main>`,
    `const started = Date.now(), sections = [...document.querySelectorAll('section')], dots = [...document.querySelectorAll('.dots i')];
let right = 0, busy = false;
const say = (text) => { try { speechSynthesis.cancel(); const words = new SpeechSynthesisUtterance(text); words.lang = '${language === 'vi' ? 'vi-VN' : 'en-US'}'; words.rate = 0.85; speechSynthesis.speak(words); } catch {} };
sections.slice(0, 2).forEach((section, index) => section.addEventListener('click', ({ target }) => {
  const card = target.closest('button');
  if (!card || busy) return;
  busy = true;
  const isRight = card.dataset.answer === section.dataset.right;
  if (isRight) right++;
  card.classList.add(isRight ? 'right' : 'wrong');
  if (!isRight) section.querySelector('[data-answer="' + section.dataset.right + '"]').classList.add('right');
  setTimeout(() => {
    busy = false;
    section.hidden = true;
    sections[index + 1].hidden = false;
    if (dots[index + 1]) dots[index + 1].classList.add('on');
    if (index === 0) return say(sections[1].querySelector('h1').textContent);
    document.getElementById('result').textContent = ${JSON.stringify(results[language])}[right];
    if (window.sendScore) sendScore(JSON.stringify({ total: 2, maxscore: 10, right, score: right * 5, playtime: Math.round((Date.now() - started) / 1000) }));
  }, 900);
}));
say(sections[0].querySelector('h1').textContent);`,
    language,
  );
}

/** Find the picture, then name one. */
export function gamePage(
  title: string,
  list: Thing[],
  seed: number,
  { question, ground: place = fields[seed % fields.length] ?? 'hills' }: { question?: string; ground?: Ground } = {},
): string {
  // The order of `list` matters: its first thing is asked for and its second is to be named, so it
  // needs at least two. Without a given ground the seed picks one from `fields`: seed 6 leaves 2
  // when divided by 4, which is "garden".
  const [asked = 'star', named = 'moon'] = list;
  // The whole list is offered as pictures. The label holds the name for screen readers, as the
  // drawing itself is hidden from them.
  const pictures = mixed(list, seed).map(
    (thing) => `<button class="card picture" data-answer="${thing}" aria-label="${wordOf(thing)}">${drawing(thing)}</button>`,
  );
  // The first three always include the second, which is the right answer. `seed + 1` starts
  // another sequence, so the order of the names does not simply repeat that of the pictures.
  const names = mixed(list.slice(0, 3), seed + 1).map(
    (thing) => `<button class="card word" data-answer="${thing}">${nameOf(thing)}</button>`,
  );
  // `question` replaces the first text alone. The list also goes to the backdrop, so that the
  // landscape can leave out what the game itself shows.
  return questionPage(
    title,
    [
      { text: question ?? `Where is the ${wordOf(asked)}?`, content: pictures.join(''), right: asked },
      {
        text: 'What is it?',
        content: `<div class="big">${drawing(named)}</div><div class="answers" style="flex-direction:column">${names.join('')}</div>`,
        right: named,
      },
    ],
    backdrop(place, seed, list),
    'en',
  );
}

/**
 * The content of a counting game. Its texts are given in full, because `countingPage` adds no
 * wording of its own besides the results in Vietnamese.
 */
export interface CountingGame {
  /** The right number is among those offered. */
  count: { text: string; group: Group; offered: number[] };
  /** The first group has more. */
  compare: { text: string; groups: [Group, Group] };
  /**
   * Required here, whereas `gamePage` can choose a ground from its seed.
   */
  ground: Ground;
}
/**
 * In a comparison the thing is also the key of the answer, so the two groups must show different
 * things; with the same thing twice, either button would count as right.
 */
type Group = [thing: Thing, count: number];

/** In two rows. */
function drawnGroup([thing, count]: Group): string {
  // An odd count puts the extra one in the upper row: 7 gives four columns, with 4 above and 3
  // below.
  const columns = Math.ceil(count / 2);
  // Cells are 100 wide and the drawings 88, which leaves a gap of 12. With four columns, index 5
  // falls in column 1 of row 1, centred at 150, 150.
  const drawn = Array.from({ length: count }, (_, index) =>
    place(things[thing], (index % columns) * 100 + 50, Math.floor(index / columns) * 100 + 50, 88),
  );
  // The height is 200 even if the lower row is empty, so one thing alone stands in the upper half.
  return `<svg viewBox="0 0 ${columns * 100} 200" aria-hidden="true">${drawn.join('')}</svg>`;
}

/** Count a group, then find the larger one of two. */
export function countingPage(title: string, { count, compare, ground: kind }: CountingGame, seed: number): string {
  // The number becomes text in `data-answer`, which is why the right answer is passed through
  // `String` below.
  const numbers = count.offered.map((number) => `<button class="card number" data-answer="${number}">${number}</button>`);
  // The button answers with its thing, while its label tells a screen reader how many there are.
  const groups = compare.groups.map(
    (group) => `<button class="card group" data-answer="${group[0]}" aria-label="${group[1]}">${drawnGroup(group)}</button>`,
  );
  // `reverse` turns the array of finished buttons, not `compare.groups`, so `compare.groups[0]` is
  // still the larger group when `right` is read. On the page that group therefore comes second.
  // The extra style travels with the scene, which stands in the body after the shared style; the
  // larger `.group` sizes override `.picture`-like defaults such as `.big` through that order.
  return questionPage(
    title,
    [
      {
        text: count.text,
        content: `<div class="big group">${drawnGroup(count.group)}</div><div class="answers">${numbers.join('')}</div>`,
        right: String(count.group[1]),
      },
      { text: compare.text, content: groups.reverse().join(''), right: compare.groups[0][0] },
    ],
    `${backdrop(kind, seed)}<style>.answers{align-items:center}.group{width:min(76vmin,40vw);height:min(44vmin,23vw);padding:3vmin}.group svg{width:100%;height:100%}.number{width:22vmin;height:22vmin;font-size:14vmin;font-weight:800}</style>`,
    'vi',
  );
}

/** Wide and without a handle, drawn behind and in front of what lies in it. */
const basketPart = (content: string) => `<svg class="basket" viewBox="0 0 600 150" aria-hidden="true">${content}</svg>`;
/**
 * The far rim and the shadow, painted before the cards so that the things seem to lie inside.
 */
const basketBack = basketPart(oval(300, 142, 286, 8, 'rgba(30,60,60,0.2)') + oval(300, 62, 292, 26, '#8a5a26'));
/**
 * The front wall, nine slats, two bands and the near rim. It is painted after the cards and hides
 * their lower parts.
 */
const basketFront = basketPart(
  shape('M6 62A294 26 0 0 0 594 62L552 126Q538 146 300 146Q62 146 48 126z', '#d99a4e') +
    [-4, -3, -2, -1, 0, 1, 2, 3, 4]
      .map((place) => {
        // From −248 to 248, which stays within the half width of 294, so the root in the next step
        // never gets a negative number. More or wider slats have to keep to that limit.
        const side = place * 62;
        // The height of the curved rim at this slat, from the equation of the ellipse: 88 in the
        // middle and about 76 at the outermost slats. A fixed height would let slats stick out
        // above the rim or end below it.
        const top = round(62 + 26 * Math.sqrt(1 - (side / 294) ** 2));
        // The lower end lies at 0.88 of the distance from the middle and a little higher towards
        // the sides, following the basket as it narrows.
        return line(`M${300 + side} ${top}L${round(300 + side * 0.88)} ${round(143 - Math.abs(place) * 1.6)}`, '#c08438', 4);
      })
      .join('') +
    [1, 2]
      .map((row) =>
        line(`M${6 + row * 13} ${62 + row * 20}A${294 - row * 13} 26 0 0 0 ${594 - row * 13} ${62 + row * 20}`, '#a9702f', 4),
      )
      .join('') +
    line('M6 62A294 26 0 0 0 594 62', '#b97a35', 12),
);
/**
 * Inserted after the slide's own style so that it can override it. `max-width` needs `!important`
 * against the inline style of the group. The front of the basket lies over the cards, and
 * `pointer-events:none` lets taps pass through it to them. The labels get a `z-index` to appear in
 * front of the basket.
 */
const basketStyle = `<style>.answers{flex-wrap:nowrap;max-width:none!important;padding:0 3vmin 13vmin}.answers .thing{background:none!important;box-shadow:none;padding:0}
.basket{position:absolute;left:0;bottom:0;width:100%;pointer-events:none}.thing b{bottom:36%;z-index:1}</style>`;

/** A slide for the class: its name, one task, and pictures that answer a tap with their word or with their number. */
export function slidePage(
  name: string,
  { task, things: shown, ground: place, isCounted, first = shown.length, isInBasket }: SlideTask,
  language: string,
  seed: number,
): string {
  // A counted card has an empty `data-word`, which makes the script use its running count instead.
  // The number shown thus follows the order of the taps, while the label holds the position in the
  // list.
  const cards = shown.map(
    (thing, index) =>
      `<button class="card thing" data-word="${isCounted ? '' : nameOf(thing)}" aria-label="${isCounted ? index + 1 : thing}">${drawing(thing)}<b></b></button>`,
  );
  // `first` is the size of the first group. By default it is the number of all things, which
  // leaves the second group empty; it is dropped here, so that no plus sign appears.
  const groups = [cards.slice(0, first), cards.slice(first)].filter(({ length }) => length > 0);
  // Above five things in total every group is set in two rows. The total decides, not the group,
  // so both groups keep the same form.
  const columnsOf = ({ length }: string[]) => (shown.length > 5 ? Math.ceil(length / 2) : length);
  const columns = groups.reduce((sum, group) => sum + columnsOf(group), 0);
  // Limited by height and by width, whichever is smaller. For 3 + 4 things each group has two
  // columns, four in all, so a card is at most 27vmin and 62 / 4, rounded to 16vw. Two groups
  // share 62vw instead of 72vw to leave room for the plus sign.
  const side = `min(${shown.length > 5 ? 27 : shown.length > 3 ? 32 : 44}vmin, ${Math.round((groups.length > 1 ? 62 : 72) / columns)}vw)`;
  // The width makes the cards wrap after the intended number of columns: 3vmin per card is
  // slightly more than the gap of 2.4vmin, but too little for another card. In a basket the order
  // of back, cards and front decides what covers what.
  const rows = groups.map(
    (group) =>
      `<div class="answers" style="max-width:calc(${columnsOf(group)} * (${side} + 3vmin))">${isInBasket ? basketBack + group.join('') + basketFront : group.join('')}</div>`,
  );
  // The plus sign is a separator, so it shows up between two groups and not with one. A card that
  // is already `right` is skipped; otherwise a second tap would raise the count and give it a new
  // number.
  return page(
    name,
    `${backdrop(place, seed, shown)}
<style>main{gap:3.4vmin;padding:9vmin 12vmin 5vmin}h1{font-size:max(min(12vmin,7vw),26px);padding:1vmin 6vmin}.answers{position:relative;gap:2.4vmin}
.sum{display:flex;align-items:center;gap:2.4vmin}.sum i{width:10vmin;border-radius:50%;background:#fff;font:800 10vmin/1 ${fonts};text-align:center}
.thing{position:relative;width:${side};height:${side};padding:2.4vmin}.thing b{position:absolute;left:50%;bottom:-2vmin;transform:translateX(-50%);white-space:nowrap;background:${p.sun};border-radius:3vmin;padding:0 2.4vmin;font-size:max(5vmin,15px)}.thing b:empty{display:none}
p{font-size:max(min(5.4vmin,3.4vw),16px);font-weight:700;text-align:center;background:rgba(255,255,255,.92);border-radius:4vmin;padding:1.6vmin 4vmin}</style>${isInBasket ? basketStyle : ''}
<main><h1>${name}</h1><div class="sum">${rows.join('<i>+</i>')}</div><p>${task}</p></main>`,
    `let count = 0;
document.querySelector('.sum').addEventListener('click', ({ target }) => {
  const card = target.closest('button');
  if (!card || card.classList.contains('right')) return;
  card.classList.add('right');
  const word = card.dataset.word || String(++count);
  card.querySelector('b').textContent = word;
  try { speechSynthesis.cancel(); const words = new SpeechSynthesisUtterance(word); words.lang = document.documentElement.lang === 'vi' ? 'vi-VN' : 'en-US'; speechSynthesis.speak(words); } catch {}
});`,
    language,
  );
}

/** Two things shine over the river, but one sleeps behind a cloud: whoever plays finds one of two. */
export function nightSkyPage(): string {
  // Laid over the star in the same frame and enlarged by a third to cover it.
  const cloud = `<svg class="cloud" viewBox="0 0 100 100">${things.cloud}</svg>`;
  // The star and its cloud are a plain `div` without a listener, so the moon is all that can be
  // found, and the report is fixed at 1 right of 2 with a score of 5. `once` removes the listener
  // after the first tap, so the score is sent a single time.
  return page(
    'Night sky',
    `${backdrop('nightRiver', 7, ['moon'], cast(1280, 720, [{ thing: 'paperBoat', x: 0.5, y: 0.68, size: 0.4 }], 'nightRiver'))}
<style>h1{position:fixed;left:50%;top:5vmin;transform:translateX(-50%);white-space:nowrap}#moon,.veil{position:fixed;top:24vmin;width:34vmin;height:34vmin;background:none;box-shadow:none}#moon{right:18vw}#moon.right{background:none!important}.veil{left:18vw}.veil svg{position:absolute;inset:0;width:100%;height:100%}.cloud{transform:scale(1.35)}</style>
<h1 id="text">What shines tonight? Tap it!</h1>
<button class="card" id="moon" aria-label="moon">${drawing('moon')}</button>
<div class="veil">${drawing('star')}${cloud}</div>`,
    `const started = Date.now();
document.getElementById('moon').addEventListener('click', ({ currentTarget }) => {
  currentTarget.classList.add('right');
  document.getElementById('text').textContent = 'The moon! The star sleeps behind the cloud.';
  if (window.sendScore) sendScore(JSON.stringify({ total: 2, maxscore: 10, right: 1, score: 5, playtime: Math.round((Date.now() - started) / 1000) }));
}, { once: true });`,
  );
}

/** A lesson's own page: one large card for each of its games, below the folder `data`. */
export function lessonPage(name: string, games: { name: string; folder: string; things: Thing[] }[], seed: number): string {
  // The link is relative, so the page has to lie beside the folder `data`. Encoding keeps a folder
  // name to one step of the path, with "Unit 1" becoming "Unit%201". A game without things gets a
  // star as its picture.
  const cards = games
    .map(
      (game) =>
        `<a class="card game" href="data/${encodeURIComponent(game.folder)}/index.html">${drawing(game.things[0] ?? 'star')}<span>${game.name}</span></a>`,
    )
    .join('');
  return page(
    name,
    `${backdrop('garden', seed)}
<style>a.game{flex-direction:column;gap:1vmin;width:56vmin;padding:3vmin;font-size:max(6vmin,16px);font-weight:800;text-align:center}a.game svg{width:38vmin;height:38vmin}</style>
<main><h1>${name}</h1><div class="answers">${cards}</div></main>`,
  );
}

/** A film as an activity: it counts as done once it has been watched to its end. */
export function filmPage(title: string, film: string): string {
  // Reports on `ended`, so stopping early sends nothing, while watching to the end again reports
  // again. `playtime` is the length of the film in whole seconds, not the time spent on the page.
  return page(
    title,
    `<style>body{background:#000}video{width:100%;height:100%;object-fit:contain}</style><video src="${film}" controls playsinline autoplay></video>`,
    `document.querySelector('video').addEventListener('ended', ({ target }) => {
  if (window.sendScore) sendScore(JSON.stringify({ total: 1, maxscore: 10, right: 1, score: 10, playtime: Math.round(target.duration) }));
});`,
  );
}

/** Slides that turn by a tap on either side or by the arrow keys. */
export function presentationPage(title: string, slides: { head: string; things: Thing[] }[]): string {
  // All slides are in the page from the start, and all but the first are hidden. The pattern has
  // no global flag, so just the first vowel is marked: "moon" becomes m, a highlighted o, and
  // "on".
  const content = slides
    .map(
      ({ head, things: shown }, index) =>
        `<section${index ? ' hidden' : ''}><h1>${head}</h1><div class="answers">${shown
          .map(
            (thing) =>
              `<figure><div class="big">${drawing(thing)}</div><figcaption>${thing.replace(/[aeiou]/, (vowel) => `<b>${vowel}</b>`)}</figcaption></figure>`,
          )
          .join('')}</div></section>`,
    )
    .join('');
  // `turn` does nothing past either end, because no slide exists at that index. Other keys turn by
  // 0, which hides the current slide and shows it again at once; this works because hiding comes
  // before showing, and the reverse order would leave the page blank.
  return page(
    title,
    `${backdrop('paper', 3)}
<style>figure{text-align:center}figcaption{font-size:max(7vmin,20px);font-weight:800;margin-top:1vmin}figcaption b{color:${p.coral}}h1{font-size:10vmin}.big{width:min(44vmin,26vw);height:min(44vmin,26vw)}
.turn{position:fixed;top:50%;width:12vmin;height:12vmin;margin-top:-6vmin;border-radius:50%;font-size:8vmin;line-height:1;font-weight:800}#back{left:2vmin}#next{right:2vmin}</style>
<main>${content}</main><button class="card turn" id="back" aria-label="Previous slide">‹</button><button class="card turn" id="next" aria-label="Next slide">›</button>`,
    `const slides = [...document.querySelectorAll('section')]; let place = 0;
const turn = (step) => { const next = place + step; if (!slides[next]) return; slides[place].hidden = true; slides[next].hidden = false; place = next; };
document.getElementById('back').onclick = () => turn(-1);
document.getElementById('next').onclick = () => turn(1);
addEventListener('keydown', ({ key }) => turn(key === 'ArrowRight' ? 1 : key === 'ArrowLeft' ? -1 : 0));`,
  );
}

/**
 * A page without a script: the notes become a numbered list in the order given, and the numbers
 * come from the browser.
 */
export function notePage(title: string, notes: string[]): string {
  return page(
    title,
    `${backdrop('paper', 5)}
<style>ol{background:#fff;border-radius:5vmin;padding:5vmin 6vmin 5vmin 11vmin;font-size:max(4.4vmin,16px);line-height:1.5;box-shadow:0 1.2vmin 0 rgba(30,50,80,.14)}</style>
<main><h1>${title}</h1><ol>${notes.map((note) => `<li>${note}</li>`).join('')}</ol></main>`,
  );
}
