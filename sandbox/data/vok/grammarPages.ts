/*
 * Builds complete HTML pages about grammar as strings and lists them in a bank of topics. A
 * template wraps each body with the same head, styles and letters, so each page works by itself.
 * All of it runs once on loading, from top to bottom, so the letters and the template must stand
 * above the pages that use them.
 */
import { fonts } from '../../media/kit.ts';
import { carriedLetters } from '../../media/letters.ts';

/** The app gets these pages as texts: they have no server to load letters from. */
const letters = carriedLetters(false);

/**
 * Title and body go in as they are, without escaping, so they must already be valid HTML. Answers
 * are hidden with visibility, which keeps their space free, and the lines do not jump when they
 * appear.
 */
const page = (title: string, body: string) => `<!doctype html>
<html lang="en">
<head>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
${letters}
body { margin: 0; padding: 20px; font: 17px/1.5 ${fonts}; color: #343434; background: #f2faff; text-rendering: geometricPrecision; }
h1 { margin: 0 0 12px; font-size: 22px; color: #0e58ff; }
section { margin-bottom: 14px; padding: 14px 16px; border-radius: 14px; background: #fff; box-shadow: 0 3px 8px #0e58ff1a; }
b { color: #0e58ff; }
button { min-height: 48px; padding: 0 22px; border: 0; border-radius: 24px; font: inherit; font-weight: 600; text-rendering: inherit; color: #fff; background: #0e58ff; }
.answer { visibility: hidden; color: #14751c; font-weight: 600; }
.shown .answer { visibility: visible; }
</style>
</head>
<body>
<h1>${title}</h1>
${body}
</body>
</html>`;

/**
 * The button toggles one class on the body, so all three answers show together and a second press
 * hides them again. This needs scripts to be allowed where the page is shown.
 */
export const articlesPage = page(
  'A, an or some?',
  `<section><b>a</b> stands before one thing: <i>a mango, a basket</i>.</section>
<section><b>an</b> stands in its place before a word that begins with a vowel sound: <i>an orange, an old hat</i>.</section>
<section><b>some</b> stands before several things, and before what nobody can count: <i>some mangoes, some sticky rice</i>.</section>
<section>Now you:
<p>I would like … egg. <span class="answer">an</span></p>
<p>She buys … bananas. <span class="answer">some</span></p>
<p>Is there … bus to the market? <span class="answer">a</span></p>
<button type="button" onclick="document.body.classList.toggle('shown')">Show the answers</button>
</section>`,
);

/**
 * The order matters: the bank below finds these pages by index, not by title.
 */
const questionPages = [
  page(
    'Questions with be',
    `<section>The verb changes places with its subject: <i>The shop <b>is</b> open. <b>Is</b> the shop open?</i></section>
<section>Short answers: <i>Yes, it <b>is</b>. No, it <b>isn't</b>.</i></section>`,
  ),
  page(
    'Questions with do',
    `<section>Other verbs need a helper: <i>You like fish. <b>Do</b> you like fish?</i></section>
<section>With he, she and it the helper takes the ending: <i>She likes fish. <b>Does</b> she like fish?</i></section>`,
  ),
  page(
    'Question words',
    `<section>They come first: <i><b>Where</b> do you live? <b>When</b> does school begin? <b>How much</b> is this mango?</i></section>
<section>When <b>who</b> asks about the subject, there is no helper: <i><b>Who</b> lives here?</i></section>`,
  ),
];

/**
 * The names of topic 52 are paired with the pages by position: 'Question words' has index 2, so it
 * gets id 523 and questionPages[2]. A name added without a page would have undefined as its
 * content.
 */
export const grammarBank = [
  { id: 51, name: 'A, an or some?', isChild: false, data: [{ id: 511, name: 'A, an or some?', content: articlesPage }] },
  {
    id: 52,
    name: 'Asking questions',
    isChild: true,
    data: ['Questions with be', 'Questions with do', 'Question words'].map((name, index) => ({
      id: 521 + index,
      name,
      content: questionPages[index],
    })),
  },
];
