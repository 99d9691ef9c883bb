/*
 * Feeds small answers of the server to the list builders and checks what the viewers would get:
 * spreads, hotspots, theme trees and the addresses of files. Nothing is fetched. The lists are
 * handed over out of order on purpose, so that the sorting shows, and the slide book and workbook
 * tests share one `content` while `launch` varies the kind of app and its server.
 */
import { describe, expect, it, test } from 'vitest';
import { type BookContent, config, type LevelContent, type PageSpread } from '@/core';
import type { Launch } from './levelContent';
import { practiceLists, slideBookLists } from './slideBookLists';
import { pageBookLists, readAlongLists } from './storyLists';
import { workbookLists } from './workbookLists';

// `pagesOf` compares an app's server with the second address to decide whether the first folder of
// a picture is cut off.
Object.assign(config, { BaseUrlPelorin: 'https://main.test/', BaseUrlVerizizAzirivApi: 'https://api.test/' });

/**
 * Finds a page by its index in the book. Flattened, the spreads begin with the empty left place,
 * hence the 1 added: index 1 is the left page of the second spread. Past the end it gives an empty
 * object, so that a check fails on the missing field instead of throwing.
 */
const pageAt = <Page>({ dataPage }: { dataPage: PageSpread<Page>[] }, index: number): Partial<Page> =>
  dataPage.flatMap(({ p1, p2 }) => [p1, p2])[index + 1] ?? {};

/**
 * The text 'null' stands for no video and has to come out as a real null.
 */
const page = (Id: number, PageIndex = Id) => ({ Id, ImageName: `${Id}.png`, VideoName: 'null', PageIndex, Priority: PageIndex });

// There are ⌊count / 2⌋ + 1 spreads: four pages need three, and the last right place is filled
// with the empty page, whose IdPage is null.
test.each([
  [1, [[null, 1]]],
  [
    2,
    [
      [null, 1],
      [2, null],
    ],
  ],
  [
    3,
    [
      [null, 1],
      [2, 3],
    ],
  ],
  [
    4,
    [
      [null, 1],
      [2, 3],
      [4, null],
    ],
  ],
])('%i pages lie in spreads, the first one alone on the right', (count, expected) => {
  // From the last to the first: the order of the answer means nothing.
  const Pages = Array.from({ length: count }, (_, index) => page(count - index));
  const spreads = pageBookLists({ Pages }).dataPage;
  expect(spreads.map(({ p1, p2 }) => [p1.IdPage, p2.IdPage])).toEqual(expected);
});

it('lists the spoken sentences of a page with their words, and hands the questions on', () => {
  const sentence = (Id: number, PageIndex: number, SoundName: string) => ({
    Id,
    IdPage: 1,
    PageIndex,
    SoundName,
    Position: 1,
    DownLine: false,
    Priority: 1,
  });
  const content: BookContent = {
    Pages: [page(1), { ...page(2), VideoName: 'film.mp4' }],
    SentenceInPages: [sentence(3, 2, 'c.mp3'), sentence(2, 1, 'null'), sentence(1, 0, 'a.mp3')],
    WordInPages: [
      { Id: 12, IdSentence: 1, Word: 'boat', Time: 300, Priority: 2 },
      { Id: 11, IdSentence: 1, Word: 'A', Time: 0, Priority: 1 },
    ],
    Questions: [{ Id: 5 }],
    Answers: [{ Id: 6, IdQuestion: 5 }],
  };
  const lists = readAlongLists(content);
  // Sentence 2 has no sound and is dropped before the numbering, so sentence 3 gets Index 1. Each
  // word ends in a space.
  expect(pageAt(lists, 0).ListSentence).toMatchObject([
    { IdSentence: 1, Index: 0, ListWord: [{ IdWord: 11, Text: 'A ', Time: 0, color: 'black' }, { Text: 'boat ' }] },
    { IdSentence: 3, Index: 1, ListWord: [] },
  ]);
  expect([pageAt(lists, 0).VideoUrl, pageAt(lists, 1).VideoUrl]).toEqual([null, 'film.mp4']);
  expect(lists.listCheckupSc).toEqual([{ Questions: [{ Id: 5 }], Answer: [{ Id: 6, IdQuestion: 5 }] }]);
});

const entry = (Id: number, Name: string, Priority = Id) => ({ Id, Name, FolderName: Name, Priority });
/**
 * The position is chosen for easy checking: slide books turn 690.5 into exactly 1, while workbooks
 * hand it on unchanged.
 */
const item = (Id: number, IdPage: number | null, Name: string, Priority: number) => ({
  ...entry(Id, Name, Priority),
  IdPage,
  IdTheme: 1,
  IdLesson: 10,
  LeftPos: 50,
  TopPos: 690.5,
  IdIcon: 4,
});
const note = (FolderName: string) => ({ IdTheme: 1, IdLesson: 10, FolderName });

/**
 * Several entries are traps. Slides 21 and 22 share a Priority and must keep this order, slide 24
 * lies on no page and becomes the lesson's `WB`, lesson 11 comes first but has the later Priority,
 * and of the two reviews the first one counts.
 */
const content: LevelContent = {
  Pages: [3, 2, 1].map((Id) => ({ ...entry(Id, `first/pages/${Id}.png`), IdTheme: 1, IdLesson: 10 })),
  Themes: [entry(1, 'T')],
  Lessons: [
    { ...entry(11, 'L11', 2), IdTheme: 1 },
    { ...entry(10, 'L', 1), IdTheme: 1 },
  ],
  Slides: [item(23, 2, 'late', 2), item(21, 2, 'b', 1), item(22, 2, 'a', 1), item(20, 1, 'cover', 1), item(24, null, 'work', 9)],
  Reviews: [note('review'), note('other')],
  TeacherNote: [note('note')],
  TeacherNotes: [note('notes')],
};

const launch = (Type: number, more: Partial<Launch> = {}): Launch => ({
  IdBook: 7,
  IdLevel: 70,
  Type,
  app: { LinkAPI: 'https://data.test/api/', IdServerData: 5 },
  ...more,
});

describe('slide books', () => {
  const data = 'https://data.test/digitaldata/Content';
  const api = { LinkAPI: 'https://api.test/x', IdServerData: 5 };
  // Each row looks at page 2. The folder `first/` disappears for content apps and on the mobile
  // API's server, and only the template book takes its note from `TeacherNotes`, below `content`.
  const cases: [string, Launch, Record<'slide' | 'Review' | 'TN' | 'work' | 'picture', string | null>][] = [
    [
      'of their own kind',
      launch(5),
      {
        slide: `${data}/MEV/App7/T/L/b`,
        Review: `${data}/MEV/App7/T/L/review/index.html`,
        TN: `${data}/MEV/App7/T/L/note/index.html`,
        work: `${data}/MEV/App7/T/L/work`,
        picture: 'first/pages/2.png',
      },
    ],
    [
      'on the server of the mobile API',
      launch(5, { app: api }),
      {
        slide: 'https://api.test/digitaldata/Content/MEV/App7/T/L/b',
        Review: 'https://api.test/digitaldata/Content/MEV/App7/T/L/review/index.html',
        TN: 'https://api.test/digitaldata/Content/MEV/App7/T/L/note/index.html',
        work: 'https://api.test/digitaldata/Content/MEV/App7/T/L/work',
        picture: 'pages/2.png',
      },
    ],
    [
      'of content apps',
      launch(4, { TemplateForKOB: 4 }),
      {
        slide: `${data}/HTML/5/L70/Grade/T/L/b`,
        Review: `${data}/HTML/5/L70/Grade/T/L/review/index.html`,
        TN: `${data}/HTML/5/L70/Grade/T/L/note/index.html`,
        work: `${data}/HTML/5/L70/Grade/T/L/work`,
        picture: 'pages/2.png',
      },
    ],
    [
      'with a template',
      launch(4, { TemplateForKOB: 2 }),
      {
        slide: `${data}/HTML/5/L70/T/L/content/b`,
        Review: `${data}/HTML/5/L70/T/L/review/index.html`,
        TN: `${data}/HTML/5/L70/T/L/content/notes/index.html`,
        work: `${data}/HTML/5/L70/T/L/work`,
        picture: 'pages/2.png',
      },
    ],
  ];
  it.each(cases)('%s', (_, app, expected) => {
    const { ListSlide, Review, TN, WB, ImgUrl } = pageAt(slideBookLists(content, app), 1);
    expect({ slide: ListSlide?.[0]?.PathGame, Review, TN, work: WB?.PathGame, picture: ImgUrl }).toEqual(expected);
  });

  it('place slides in fractions, in their order, on the cover too', () => {
    const lists = slideBookLists(content, launch(5));
    const { ListSlide } = pageAt(lists, 1);
    expect(ListSlide?.map(({ Name, Index }) => [Name, Index])).toEqual([
      ['b', 0],
      ['a', 1],
      ['late', 2],
    ]);
    // X is 50 / 483.5 and Y is 690.5 / 690.5, so both are fractions. PageIndex counts from 0,
    // which makes it 1 for page 2.
    expect(ListSlide?.[0]).toMatchObject({
      X: 50 / 483.5,
      Y: 1,
      PageIndex: 1,
      IdPage: 2,
      NameTheme: 'T',
      NameLesson: 'L',
      iconPath: null,
    });
    expect(pageAt(lists, 0)).toMatchObject({ ListSlide: [{ PathGame: `${data}/MEV/App7/T/L/cover` }], PageIndex: 0 });
    // The cover belongs to the same lesson as page 2, yet gets no review.
    expect(pageAt(lists, 0)).not.toHaveProperty('Review');
    // Slide books leave the lessons as the server sent them, so 11 stays first. The five
    // activities include the slide without a page.
    expect(lists.listTheme[0]?.Lesson.map(({ IdLesson, Activities }) => [IdLesson, Activities?.length])).toEqual([
      [11, 0],
      [10, 5],
    ]);
  });

  it('lead to the parts of practice tests', () => {
    // Here the lessons are sorted by Priority, unlike in slide books, so 10 precedes 11.
    const { listTheme } = practiceLists(content, launch(4, { TemplateForKOB: 6 }));
    expect(listTheme[0]?.Lesson.map(({ IdLesson }) => IdLesson)).toEqual([10, 11]);
    expect(listTheme[0]?.Lesson[0]?.Activities?.[0]).toMatchObject({
      IdBook: 7,
      IdSlide: 21,
      PathData: `${data}/HTML/5/L70/Grade/T/L/b/index.html`,
    });
  });
});

describe('workbooks', () => {
  const workbook: LevelContent = {
    ...content,
    AudioBooks: [item(30, 1, 'my song.mp3', 1)],
    Scom: [item(40, 1, 'x', 1), item(41, 2, 'y', 1)],
  };
  const root = 'https://data.test/digitaldata';

  // A signed-in user is named by account under `a`, anyone else by device under `d`. The language
  // code 1 gives vi-VN and 0 gives en-US, and the type picks the folder.
  it.each([
    [6, { IdAccount: 'A1', IdDevice: 'D1', languageCode: 1 } as const, `${root}/scormhost/a/A1/7/41/vi-VN`, 'EWB'],
    [7, { IdAccount: null, IdDevice: 'D1', languageCode: 0 } as const, `${root}/scormhost/d/D1/7/41/en-US`, 'ESB'],
  ])('of type %i name the player of their games', (type, player, scormPath, folder) => {
    const lists = workbookLists(workbook, launch(type), player);
    expect(pageAt(lists, 1).ListScorm).toMatchObject([{ IdAnwserKey: 41, scormPath }]);
    expect(pageAt(lists, 1).ListAnwserKey?.[0]).toMatchObject({
      X: 50,
      Y: 690.5,
      PathImageAnserKey: `${root}/Content/${folder}/App7/T/L/b`,
    });
    // The cover has no games.
    expect(pageAt(lists, 0)).not.toHaveProperty('ListScorm');
    expect(pageAt(lists, 0).ListAudioBook?.[0]?.PathAudio).toBe(`${root}/Content/${folder}/App7/T/L/my song.mp3`);
  });

  it('stay readable when a page after the cover is broken', () => {
    // The name is half a surrogate pair, which the language's URI encoding refuses with a
    // URIError. It lies on page 2 because `addParts` throws again when the cover is the broken
    // page.
    const broken = { ...item(50, 2, '\ud800', 0) };
    const lists = workbookLists({ ...workbook, Slides: [broken] }, launch(6), {
      IdAccount: null,
      IdDevice: 'D',
      languageCode: 1,
    });
    // The page keeps its plain fields and empty lists, and the page after it is still built.
    expect(pageAt(lists, 1)).toMatchObject({ IdPage: 2, ListAudioBook: [], ListAnwserKey: [] });
    expect(pageAt(lists, 2).IdPage).toBe(3);
  });
});
