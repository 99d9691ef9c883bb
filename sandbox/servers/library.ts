/*
 * Answers with the user's library together with the catalogue's tables, and adds entries to that
 * library. The tables are flat and refer to one another by id, with separate lists such as
 * `GradeSubjects` and `CategoryDetails` for the links. What the second route pushes to
 * `owner.library` comes back as `Modules` in the next answer of the first.
 */
import { apps } from '../data/apps/index.ts';
import { categories, grades, labels, series, subjects, supplements } from '../data/catalogue.ts';
import { number } from '../form.ts';
import { ownerOf } from '../owner.ts';
import type { Sandbox } from '../sandbox.ts';
import { type Service, success } from '../service.ts';
import { materialFields } from './catalogue.ts';

/** The user's library, and the slice of the catalogue that the app keeps beside it. */
export function addLibrary(service: Service, sandbox: Sandbox): void {
  service.post('/api/v2/user/my-app', (c) => {
    const owner = ownerOf(sandbox, c.get('fields'));
    const pictures = `${sandbox.address(c, 'main')}Content/images/Subject/`;
    // Only `Modules` depends on the owner. `GradeSubjects` holds a pair only if some series has
    // both: two grades and three subjects make six possible pairs, but series for just two of them
    // give two rows. Priorities of series count from 1, those of supplements from 0.
    return success(c, {
      Grades: grades,
      Subjects: subjects.map((subject) => ({
        ...subject,
        ImageIconURL: `${pictures}${subject.Id}.png`,
        ImageIconSelectURL: `${pictures}${subject.Id}-select.png`,
      })),
      GradeSubjects: grades.flatMap((grade) =>
        subjects
          .filter((subject) => series.some((each) => each.grade === grade.Id && each.subject === subject.Id))
          .map((subject) => ({ IdGrade: grade.Id, IdSubject: subject.Id, Priority: subject.Priority })),
      ),
      Series: series.map((each, index) => ({
        Id: each.id,
        IdGrade: each.grade,
        IdSubject: each.subject,
        Name: each.name,
        NameEn: each.name,
        Priority: index + 1,
        ImageName: `${each.id}.png`,
        Version: 1,
        Type: each.type,
      })),
      Supplements: supplements.map((each, index) => ({
        Id: each.id,
        Name: each.name,
        NameEn: each.name,
        ImageName: `${each.id}.png`,
        ImageNameSecond: `${each.id}.png`,
        Priority: index,
        Version: 1,
        IsEreader: true,
      })),
      Labels: labels,
      LabelDetails: series.flatMap((each) => each.labels.map((label) => ({ IdLabel: label, IdSeries: each.id }))),
      Modules: owner.library,
      Materials: apps.map((app) => {
        const { IdGrade, IdSubject, IdSeries } = app.position;
        return { ...materialFields(c, sandbox, app), IdGrade, IdSubject, IdSeries, NameEn: app.name, NameVN: app.nameVi };
      }),
      Categories: categories.map((each) => ({
        Id: each.id,
        Name: each.name.vi,
        NameEn: each.name.en,
        Priority: each.priority,
        IsEreader: each.isEreader,
      })),
      CategoryDetails: apps.map((app) => ({ IdCategory: app.category, IdTheme: app.id })),
    });
  });

  service.put('/api/:own/modules', (c) => {
    const fields = c.get('fields');
    const owner = ownerOf(sandbox, fields);
    const entry = {
      IdGrade: number(fields.GradeId),
      IdSubject: number(fields.SubjectId),
      IdSeries: number(fields.SeriesId),
      IdSupplement: number(fields.SupplementId),
      IdTheme: number(fields.ThemeId),
    };
    // Grade and subject don't count: the same theme, series and supplement under another grade is
    // the same entry, and the one stored first stays as it is.
    const isSame = (own: typeof entry) =>
      own.IdTheme === entry.IdTheme && own.IdSeries === entry.IdSeries && own.IdSupplement === entry.IdSupplement;
    // Adding a known entry changes nothing and still succeeds, so the app may repeat the request.
    if (!owner.library.some(isSame)) owner.library.push(entry);
    return success(c, null);
  });
}
