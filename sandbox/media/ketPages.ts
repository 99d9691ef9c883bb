/*
 * Builds whole HTML pages for listening, reading and speaking practice as strings. The three
 * exported functions turn their content into a left column and question sections, and `sheet`
 * joins these with the style, a drawn background, the audio elements and the script. In the
 * browser the script counts right answers in `right` and writes its progress to `data-solved` on
 * main, to which the style sheet reacts. Judging an answer or asking for the model answer reveals
 * a hidden button that leads on; in the last section that button puts the first markup back.
 */
import { type Pair, type Question, withoutMarks } from '../data/ket/kit.ts';
import type { dialogues } from '../data/ket/listening.ts';
import type { texts } from '../data/ket/reading.ts';
import type { topics } from '../data/ket/speaking.ts';
import { figures } from './figures.ts';
import { foodThings } from './foodThings.ts';
import { homeThings } from './homeThings.ts';
import { palette as p } from './kit.ts';
import { page } from './pages.ts';
import { type Person, people } from './people.ts';
import { type Scene, stage } from './scenes.ts';
import { streetThings } from './streetThings.ts';
import { studyThings } from './studyThings.ts';

/** The pages of exam practice: something to hear, to read or to look at on the left, and two questions about it on the right. */

const drawn = { ...figures, ...homeThings, ...foodThings, ...streetThings, ...studyThings };
/**
 * The keys of all five merged sets. Where two sets share a key, the one spread later wins, so a
 * new drawing there can replace an older one without an error.
 */
export type KetPicture = keyof typeof drawn;
const drawing = (name: KetPicture) => `<svg viewBox="0 0 100 100" aria-hidden="true">${drawn[name]}</svg>`;
const face = (person: Person) => `<svg class="face" viewBox="0 0 100 100" aria-hidden="true">${people[person]}</svg>`;
const icon = (path: string) => `<svg class="icon" viewBox="0 0 24 24" aria-hidden="true"><path d="${path}"/></svg>`;

/**
 * `listeningPage` prints these entries as they are, so whoever speaks in a dialogue needs one
 * here. A face alone, as on a reading page, needs none.
 */
const names: Partial<Record<Person, string>> = {
  mai: 'Mai',
  nam: 'Nam',
  lan: 'Lan',
  teacher: 'Ms Hoa',
  father: 'Dad',
  cook: 'The cook',
};

/**
 * The script sets attributes and these rules do the rest. `data-solved` lights up the marks of
 * question 1, then all marks, and at 2 a listening page swaps `.before` for `.after`. `--heard` is
 * the played share of a sound: 0.25 paints a quarter of the ring. `[hidden]` needs `!important`,
 * because `display:flex` or `grid` on a class would otherwise show hidden parts. The letters
 * follow the window but stop shrinking at 15px: 1280 × 720 gives min(29.52, 28.16) = 28.16px.
 */
const style = `
main{--tools:max(2.2em,44px);display:grid;grid-template-columns:minmax(0,5fr) minmax(0,6fr);gap:0.98em;align-items:stretch;padding:0.85em 1.22em 0.98em;font-size:max(min(4.1vmin,2.2vw),15px);line-height:1.35}
main>*{min-width:0;min-height:0;max-height:100%}
.matter{display:flex;flex-direction:column;gap:0.59em;padding:0.98em;border-radius:1.22em;background:#fff;box-shadow:0 0.29em 0 rgba(30,50,80,.14);overflow:auto;align-self:center}
section{align-items:stretch;gap:0.54em}
h1,h2{font-size:1.25em;line-height:1.2;font-weight:800;background:none;box-shadow:none;padding:0;text-align:left}
.answer{position:relative;flex:none;justify-content:flex-start;gap:0.73em;width:100%;min-height:max(2.93em,44px);padding:0.24em 0.73em;background:#e6f5fc;font-weight:700;text-align:left;border-radius:0.98em}
.answer:disabled{color:inherit;cursor:default}
.answer b{flex:none;display:grid;place-items:center;width:max(1.71em,26px);height:max(1.71em,26px);border-radius:50%;background:#fff;color:#0b6ea6}
.row{display:grid;grid-template-columns:repeat(3,1fr);gap:0.59em}
.row .answer{padding:0.49em;aspect-ratio:1;justify-content:center}.row .answer b{position:absolute;left:0.34em;top:0.34em}
.icon{width:70%!important;height:70%!important;fill:none;stroke:currentColor;stroke-width:4;stroke-linecap:round;stroke-linejoin:round}
.right b{background:${p.forest};color:#fff}.wrong b{background:#c93a30;color:#fff}
.foot{display:flex;align-items:center;justify-content:space-between;gap:0.73em;min-height:max(2.93em,44px);font-weight:700}
.next,.model{flex:none;min-height:max(2.93em,44px);padding:0.24em 1.22em;border-radius:99px;background:#0676ab;color:#fff;font-weight:800}
[hidden]{display:none!important}
mark{color:inherit;background:none;border-radius:0.34em;transition:background .4s}
[data-solved="1"] [data-of="1"],[data-solved="2"] mark{background:#ffe28a}
.faces{display:flex;justify-content:center;gap:0.98em;text-align:center;font-weight:700}
.face{display:block;width:max(5.37em,80px);height:max(5.37em,80px);border-radius:50%;background:#e6f5fc}
.play{align-self:center;flex:none;display:grid;place-items:center;width:max(4.88em,72px);height:max(4.88em,72px);padding:0.39em;border-radius:50%;background:conic-gradient(${p.sun} calc(var(--heard,0)*1turn),#cfe6f2 0)}
.play span{display:grid;place-items:center;width:100%;height:100%;border-radius:50%;background:#0676ab;color:#fff}
.play .icon{width:56%!important;height:56%!important;fill:currentColor;stroke-width:2}.play .pause,.play[data-playing] .start{display:none}.play[data-playing] .pause{display:block}
.play.small{width:max(2.93em,44px);height:max(2.93em,44px);padding:0.2em}
.listening h1{padding:0 0 0 var(--tools);text-align:center}.hint{text-align:center}
.lines{display:flex;flex-direction:column;gap:0.24em}
.listening[data-solved="2"] .play{width:max(3.4em,48px);height:max(3.4em,48px)}
.listening[data-solved="2"] .before,.listening:not([data-solved="2"]) .after{display:none}
.top{display:flex;align-items:center;justify-content:space-between;gap:0.73em;padding-left:var(--tools)}.top>svg{flex:none;width:max(3.9em,56px);height:max(3.9em,56px)}
.wall .lines{margin:auto 0;gap:0.49em;font-size:1.12em}.wall .matter{border-top:0.59em solid ${p.coral}}.wall h1{color:#b3362c}
.phone .matter{background:#eef3f7}.phone .lines{background:#fff;border-radius:0.24em 1.22em 1.22em 1.22em;padding:0.73em 0.98em}
.speaking{grid-template-columns:minmax(0,6fr) minmax(0,5fr)}.speaking .matter{aspect-ratio:4/3;padding:0;overflow:hidden}.speaking .matter svg{width:100%;height:100%}
.said{display:flex;align-items:center;gap:0.73em;padding:0.59em 0.73em;border-radius:0.98em;background:#fff8e2;user-select:text}
.questions{display:flex;flex-direction:column;padding:.5em 0;overflow:auto}
.questions>*{margin:auto 0;background:#fff;border-radius:1.22em;padding:0.98em;box-shadow:0 0.29em 0 rgba(30,50,80,.14)}`;

/**
 * Both signs are pasted into single-quoted strings of the script below, so the markup from `icon`
 * must hold no single quote and no line break.
 */
const tick = icon('M5 13l5 5L19 7');
const cross = icon('M6 6l12 12M18 6L6 18');

/** All that happens on these pages. What they begin with is kept, so that they can begin anew without a network. */
const script = `const main = document.querySelector('main'), fresh = main.innerHTML, sounds = [...document.querySelectorAll('audio')];
const all = (what) => [...main.querySelectorAll(what)];
let right = 0;
const show = (number) => all('section').forEach((section, index) => { section.hidden = index !== number; });
const stop = () => sounds.forEach((sound) => sound.pause());
const draw = (sound) => all('[data-sound="' + sound.id + '"]').forEach((button) => {
  button.toggleAttribute('data-playing', !sound.paused);
  button.style.setProperty('--heard', sound.duration ? sound.currentTime / sound.duration : 0);
});
for (const sound of sounds) for (const event of ['play', 'pause', 'timeupdate', 'ended']) sound.addEventListener(event, () => draw(sound));
function play(id) {
  const sound = document.getElementById(id), isPaused = sound.paused;
  stop();
  if (isPaused) sound.play().catch(({ name }) => { if (name !== 'AbortError') sound.load(); });
}
function judge(answer) {
  const section = answer.closest('section'), answers = [...section.querySelectorAll('.answer')];
  const isRight = 'right' in answer.dataset, number = all('section').indexOf(section) + 1;
  if (isRight) right++;
  for (const each of answers) {
    each.disabled = true;
    const mark = 'right' in each.dataset ? 'right' : each === answer ? 'wrong' : '';
    if (!mark) continue;
    each.classList.add(mark);
    each.querySelector('b').innerHTML = mark === 'right' ? '${tick}' : '${cross}';
  }
  main.dataset.solved = number;
  const good = answers.find((each) => 'right' in each.dataset).dataset.letter;
  section.querySelector('[role=status]').textContent = (isRight ? 'Right!' : 'The answer is ' + good + '.') + (number === 2 ? ' You have ' + right + ' of 2.' : '');
  const next = section.querySelector('.next');
  next.hidden = false;
  next.focus({ preventScroll: true });
}
main.addEventListener('click', ({ target }) => {
  const button = target.closest('button');
  if (!button) return;
  if (button.dataset.sound) play(button.dataset.sound);
  if (button.matches('.answer')) judge(button);
  if (button.matches('.model')) {
    const section = button.closest('section');
    button.hidden = true;
    section.querySelector('.said').hidden = false;
    section.querySelector('.next').hidden = false;
    section.querySelector('.next').focus({ preventScroll: true });
  }
  if (!button.matches('.next')) return;
  stop();
  if (!button.closest('section').nextElementSibling) {
    right = 0;
    delete main.dataset.solved;
    main.innerHTML = fresh;
  } else show(1);
  main.querySelector('section:not([hidden]) h2').focus();
});`;

/**
 * `look` becomes the class of main and so picks the style rules; it also picks the last number for
 * the background. Sound ids count from 1, so `sounds[0]` becomes `sound1`, the name that buttons
 * carry in `data-sound`. The audio elements must stay outside main: beginning anew replaces main's
 * content, and the script attaches their listeners just once.
 */
const sheet = (title: string, look: string, matter: string, questions: string, sounds: string[] = []) =>
  page(
    title,
    `<style>${style}</style>
<svg class="scene" viewBox="0 0 1280 720" preserveAspectRatio="xMidYMid slice" aria-hidden="true">${stage({ ground: 'party', cast: [] }, 1280, 720, look === 'listening' ? 5 : look === 'speaking' ? 7 : 6)}</svg>
<main class="${look}"><div class="matter">${matter}</div><div class="questions">${questions}</div></main>
${sounds.map((name, index) => `<audio id="sound${index + 1}" src="${name}" preload="auto"></audio>`).join('')}`,
    script,
  );

/**
 * Holds both icons at once; the style shows one of them, depending on `data-playing`. The replaced
 * text includes the quotation marks, so it hits the class attribute of the icon. `number` must
 * belong to a sound given to `sheet`, since the script looks the element up by that id.
 */
const playButton = (number: number, size = '') =>
  `<button class="play ${size}" data-sound="sound${number}" aria-label="Play or pause"><span>${icon('M8 5l11 7-11 7z').replace('"icon"', '"icon start"')}${icon('M8 5v14M16 5v14').replace('"icon"', '"icon pause"')}</span></button>`;

/**
 * A leading asterisk marks the right answer: '*bus' is right and is shown as 'bus'. The script
 * looks for a right answer in every question it judges, so one must be marked.
 */
const isRight = (answer: string) => answer.startsWith('*');
const plain = (answer: string) => answer.replace('*', '');

/**
 * Writes the buttons that `judge` in the script works on: it reads their letter and right mark
 * from the data attributes and puts a tick or cross in place of the letter in `<b>`.
 */
function answersOf({ words, pictures }: Question): string {
  // Pictures win if a question has both kinds. With neither, the list is empty and no button
  // appears.
  const answers = (pictures ?? words ?? []).map((answer, index) => {
    // There are three letters, and the picture row has three columns, so a question can have at
    // most three answers.
    const letter = 'ABC'[index];
    // `data-right` has no value. The script asks whether the attribute is there, so a wrong answer
    // must not carry it at all, not even as "false".
    const attributes = `data-letter="${letter}"${isRight(answer) ? ' data-right' : ''}`;
    // The drawing is hidden from screen readers, so a picture answer needs a label with its letter
    // and name. That name is also the key of the drawing; the cast means that a misspelt one is
    // not caught by the types here.
    return pictures
      ? `<button class="card answer" ${attributes} aria-label="${letter}: ${plain(answer)}"><b>${letter}</b>${drawing(plain(answer) as KetPicture)}</button>`
      : `<button class="card answer" ${attributes}><b>${letter}</b>${plain(answer)}</button>`;
  });
  return pictures ? `<div class="row">${answers.join('')}</div>` : answers.join('');
}

/**
 * Index 0 gets 'Next' and any other 'Once more'. The script does not read the words: it begins
 * anew when no section follows, so the labels fit as long as there are exactly two questions.
 */
const buttons = (index: number) => `<button class="card next" hidden>${index === 0 ? 'Next' : 'Once more'}</button>`;

/**
 * Only the first section starts visible. Sections must be direct neighbours, as the script finds
 * the end by asking for the next sibling.
 */
const sections = (questions: string[]) =>
  questions.map((content, index) => `<section${index ? ' hidden' : ''}>${content}</section>`).join('');

/**
 * The script moves the focus to the heading of a newly shown question, which needs
 * `tabindex="-1"`. The empty status element must be there from the start: the verdict is written
 * into it, and screen readers announce changes of a status.
 */
const toChoose = (questions: Pair) =>
  sections(
    questions.map(
      (question, index) =>
        `<h2 tabindex="-1">${index + 1}. ${question.ask}</h2>${answersOf(question)}<div class="foot"><span role="status"></span>${buttons(index)}</div>`,
    ),
  );

/** What answers a question lights up once it has been answered. */
const marked = (text: string) => text.replace(/\{(\d):([^}]*)\}/g, '<mark data-of="$1">$2</mark>');

/**
 * Until the second question is answered, the learner sees faces and hints; then the written
 * dialogue takes their place, with the passages that hold the answers marked.
 */
export function listeningPage(title: string, { lines, questions }: (typeof dialogues)[number], sound: string): string {
  // A set keeps the order of first appearance, so lines by mai, nam and mai again give two faces,
  // with mai first.
  const speakers = [...new Set(lines.map(([person]) => person))];
  const matter = `<h1 class="before">Listen and choose.</h1>
<div class="faces before">${speakers.map((person) => `<div>${face(person)}${names[person]}</div>`).join('')}</div>
${playButton(1)}
<p class="hint before">You can listen as often as you like.</p>
<div class="lines after">${lines.map(([person, text]) => `<p><b>${names[person]}:</b> ${marked(text)}</p>`).join('')}</div>`;
  return sheet(title, 'listening', matter, toChoose(questions), [sound]);
}

/**
 * A text with a sender is styled as a phone message and shows the sender's face. Without one it
 * becomes a notice on a wall, with its own picture or else the book.
 */
export function readingPage(title: string, text: (typeof texts)[number]): string {
  const matter = `<div class="top"><h1>${text.title}</h1>${text.from ? face(text.from) : drawing(text.picture ?? 'book')}</div>
<div class="lines">${text.lines.map((line) => `<p>${marked(line)}</p>`).join('')}</div>`;
  return sheet(title, text.from ? 'phone' : 'wall', matter, toChoose(text.questions));
}

/**
 * Here nothing is judged. The model button plays the sound, disappears, and reveals the written
 * answer with a small play button and the way on. `sounds` must be in the order of the questions,
 * because question 1 plays `sound1` and question 2 `sound2`.
 */
export function speakingPage(title: string, { scene, questions }: (typeof topics)[number], sounds: string[]): string {
  // Unlike the background, this picture is the subject of the questions, so it has a role and a
  // label. Its 600 × 450 field matches the 4:3 box in the style.
  const picture = (shown: Scene) =>
    `<svg viewBox="0 0 600 450" preserveAspectRatio="xMidYMax slice" role="img" aria-label="The picture to talk about">${stage(shown, 600, 450, 21)}</svg>`;
  const asked = questions.map(({ ask, model: [, text] }, index) => {
    return `<h2 tabindex="-1">${index + 1}. ${ask}</h2><p>Say your answer aloud. Then compare.</p>
<div class="said" hidden>${playButton(index + 1, 'small')}<p>${withoutMarks(text)}</p></div>
<div class="foot"><button class="card model" data-sound="sound${index + 1}">Hear an answer</button><span></span>${buttons(index)}</div>`;
  });
  return sheet(title, 'speaking', picture(scene), sections(asked), sounds);
}
