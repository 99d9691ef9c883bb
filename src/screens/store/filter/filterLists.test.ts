/*
 * Checks the pure steps behind the filter's lists: building them from local tables, grouping
 * series under headings and picking the opening view. The rows are made by hand, so neither
 * database nor server is asked, and results are mostly cut down to ids before they are compared.
 */
import { expect, test } from 'vitest';
import { groupSeries, type LocalTables, libraryLists, openingView } from './filterLists';

const place = (IdGrade: number, IdSubject: number, IdSeries: number, IdSupplement = 0) => ({
  IdGrade,
  IdSubject,
  IdSeries,
  IdSupplement,
});

const colors = { ColorBg: null, ColorText: null, Priority: 1, ImageIconURL: '', ImageIconSelectURL: '' };
/**
 * Grades stand here in the order that libraryLists must keep, since it does not sort them itself.
 */
const tables: Omit<LocalTables, 'Modules'> = {
  Grade: [
    { IdGrade: 1, Name: 'Lớp Mầm' },
    { IdGrade: 3, Name: 'Lớp 3' },
  ],
  Subject: [
    { IdSubject: 1, Name: 'Tiếng Anh', ...colors },
    { IdSubject: 2, Name: 'Toán', ...colors },
  ],
  Series: [31, 32, 35].map((IdSeries) => ({ IdSeries, Name: `Series ${IdSeries}`, ImageName: '', Type: 1 })),
  Supplement: [{ IdSupplement: 7, Name: 'Story Corner', FileName: 'a.png', FileNameInSeries: 'b.png', Priority: 1 }],
  Labels: [
    { IdSeries: 31, Name: 'Textbook' },
    { IdSeries: 31, Name: 'New' },
  ],
};

/**
 * Each grade becomes its id followed by its subjects, each supplement subject its id followed by
 * supplement ids.
 */
const outline = (Modules: LocalTables['Modules']) => {
  const { grades, supplements } = libraryLists({ ...tables, Modules });
  return {
    grades: grades.map(({ Id, Subjects = [] }) => [
      Id,
      ...Subjects.map((subject) => ({
        subject: subject.Id,
        series: subject.Series.map((series) => series.Id),
        supplements: subject.Supplements?.map((supplement) => supplement.Id),
      })),
    ]),
    supplements: supplements.map((subject) => [subject.Id, ...subject.Supplements.map(({ Id }) => Id)]),
  };
};

test('the library offers each place of its apps once, grades in their order', () => {
  // The third row repeats the first and adds nothing. Series 32 precedes 31 because its row comes
  // first, while grade 1 precedes 3 because the Grade table says so. Supplement 7 appears under
  // grade 3 too, since series 31 is also held without a supplement.
  expect(
    outline([place(3, 1, 32), place(3, 1, 31), place(3, 1, 32), place(3, 2, 35), place(1, 1, 31), place(3, 1, 31, 7)]),
  ).toEqual({
    grades: [
      [1, { subject: 1, series: [31], supplements: [] }],
      [3, { subject: 1, series: [32, 31], supplements: [7] }, { subject: 2, series: [35], supplements: [] }],
    ],
    supplements: [[1, 7]],
  });
});

// No row here is free of a supplement, so no series counts as held and the grade is skipped.
test('a supplement alone stands on its own tab only', () => {
  expect(outline([place(3, 1, 0, 7)])).toEqual({ grades: [], supplements: [[1, 7]] });
});

test('series stand under the headings that their kind and labels ask for', () => {
  const series = (Id: number, Type: number, ...labels: string[]) => ({
    Id,
    Type,
    Name: '',
    ImageURL: '',
    Labels: labels.map((Name) => ({ Name })),
  });
  const groups = groupSeries([
    series(1, 1, 'Textbook'),
    series(2, 1),
    series(3, 1, 'Textbook', 'Premium'),
    series(4, 2),
    series(5, 3),
  ]);
  // Book 3 has a label besides 'Textbook' and stands twice, book 2 has none and is curriculum
  // only, and type 3 falls under no heading.
  expect(groups.map(({ heading, members }) => [heading, ...members.map(({ Id }) => Id)])).toEqual([
    ['Textbooks', 1, 3],
    ['Curriculum', 2, 3],
    ['CLILL', 4],
  ]);
});

const grades = [{ Id: 1, Name: 'Lớp Mầm' }];
/**
 * The cast lets a bare Id pass, the only field that openingView reads from these entries.
 */
const supplements = [{ Id: 4 }] as Parameters<typeof openingView>[2]['supplements'];
const chosen = { IdGrade: 3, IdSubject: 1, IdSeries: 31, IdSupplement: 0 };
const supplementOfGrade = { ...chosen, IdSeries: 0, IdSupplement: 7 };
/**
 * Grade 0 is what sends a supplement to its own tab.
 */
const supplement = { ...supplementOfGrade, IdGrade: 0 };

test.each([
  { what: 'nothing chosen', choice: null, view: { isGradeTab: true } },
  { what: 'a series', choice: chosen, view: { isGradeTab: true, Selected: chosen } },
  { what: 'a supplement of a grade', choice: supplementOfGrade, view: { isGradeTab: true, Selected: supplementOfGrade } },
  { what: 'a supplement alone', choice: supplement, view: { isGradeTab: false, SelectedSupplement: { Id: 7, IdSubject: 1 } } },
])('the filter opens at the choice: $what', ({ choice, view }) => {
  // Compares only the fields named in each row, so the first case leaves Selected unchecked.
  expect(openingView(0, choice, { grades, supplements })).toMatchObject(view);
});

test('a library of supplements alone opens on their tab', () => {
  const view = openingView(1, null, { grades: [], supplements });
  expect(view).toEqual({ isGradeTab: false, Selected: null, SelectedSupplement: { IdSubject: 4 } });
});
