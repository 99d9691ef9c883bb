/*
 * Answers the store's questions from the sample data: which grades, subjects, series and
 * supplements exist, which apps stand there, and what one app's page shows. Routes read numbers
 * from the path with `id` or from the posted form with `number`, filter the sample tables, and
 * shape the rows with the helpers at the top of `addCatalogue`. What a user changes, such as
 * ratings, library and last position, is read from the sandbox's memory at each request, so
 * answers follow it at once. `languageOf` and `materialFields` are exported for use elsewhere too.
 */
import { withoutAccents } from '../../src/core/accents.ts';
import { appById, apps, type CatalogueApp } from '../data/apps/index.ts';
import { banners } from '../data/banners.ts';
import {
  categories,
  grades,
  idServerData,
  labels,
  series,
  subjects,
  suggested,
  supplements,
  type Words,
} from '../data/catalogue.ts';
import { reviews } from '../data/reviews.ts';
import { number, text } from '../form.ts';
import { ownerOf } from '../owner.ts';
import type { Sandbox } from '../sandbox.ts';
import { type Call, id, refusal, type Service, success } from '../service.ts';
import type { Owner } from '../state/index.ts';
import type { Position } from '../state/library.ts';

/**
 * Only the start of the header counts: 'vi-VN,en' gives Vietnamese, while 'en-US,vi' and a missing
 * header give English.
 */
export const languageOf = (c: Call): keyof Words => (/^vi/i.test(c.req.header('accept-language') ?? '') ? 'vi' : 'en');

/**
 * Compares just the fields that `place` names, so a field left out matches any app and an empty
 * place would match them all. The comparison is strict: the values must be numbers, not text from
 * the path.
 */
const isAt = (app: CatalogueApp, place: Partial<Position>): boolean =>
  Object.entries(place).every(([name, value]) => app.position[name as keyof Position] === value);

/** For whom an app was made, as lists: the catalogue allows for several. */
const teachingOf = ({ position }: CatalogueApp) => ({
  Grades: grades.filter((grade) => grade.Id === position.IdGrade).map(({ Id, Name }) => ({ Id, Name })),
  Subjects: subjects.filter((subject) => subject.Id === position.IdSubject).map(({ Id, Name }) => ({ Id, Name })),
});

/**
 * The result follows the order of the labels table, not that of `ids`, and an id without a label
 * drops out.
 */
const labelsOf = (ids: number[]) => labels.filter((label) => ids.includes(label.Id));

/** Catalogue of the store: grades, subjects, series, supplements, apps and banners. */
export function addCatalogue(service: Service, sandbox: Sandbox): void {
  // Picture addresses are built for each call, because the sandbox works out its own address from
  // the request.
  const pictures = (c: Call) => `${sandbox.address(c, 'main')}Content/`;
  const cover = (c: Call, app: CatalogueApp) => `${pictures(c)}CoverAllTheme/${app.id}.png`;

  const subjectFields = (c: Call, subject: (typeof subjects)[number]) => ({
    Id: subject.Id,
    Name: subject.Name,
    Priority: subject.Priority,
    ColorBg: subject.ColorBg,
    ColorBgSelect: subject.ColorBgSelect,
    ColorText: subject.ColorText,
    ColorTextSelect: subject.ColorTextSelect,
    ImageIcon: `${pictures(c)}images/Subject/${subject.Id}.png`,
    ImageIconSelect: `${pictures(c)}images/Subject/${subject.Id}-select.png`,
  });
  // The priority is handed in because it depends on the list, not on the supplement: the third
  // supplement of a subject gets 3 in the list of all grades, but 1 in a grade that does not have
  // the first two.
  const supplementFields = (c: Call, supplement: (typeof supplements)[number], priority: number) => ({
    Id: supplement.id,
    Name: supplement.name,
    Priority: priority,
    ImageURL: `${pictures(c)}images/Supplement/${supplement.id}.png`,
    ImageName: `${supplement.id}.png`,
    Version: 1,
    ColorBg: supplement.colour,
    ColorText: supplement.textColour,
  });

  // One app as the lists show it. `Owned` appears only if an owner is given, so a list made
  // without one says nothing about ownership instead of saying false. The position is spread last
  // and adds its ids under their own names; a series or supplement that is not found becomes an
  // empty name.
  const storeApp = (c: Call, app: CatalogueApp, owner?: Owner) => ({
    Id: app.id,
    Name: app.name,
    NameVN: app.nameVi,
    ImageURL: cover(c, app),
    Labels: labelsOf(app.labels),
    ...teachingOf(app),
    Support: app.support,
    NameSeries: series.find((each) => each.id === app.position.IdSeries)?.name ?? '',
    SeriesName: series.find((each) => each.id === app.position.IdSeries)?.name ?? '',
    SupplementName: supplements.find((each) => each.id === app.position.IdSupplement)?.name ?? '',
    AverageVoteStar: votesOf(sandbox, app).average,
    SoldQuantity: app.sold,
    ...(owner && { Owned: owner.library.some((entry) => entry.IdTheme === app.id) }),
    ...app.position,
  });

  // Sorts the members into the categories of one kind, e-reader or not. A category without members
  // stays in the answer with empty `Themes`, and a member whose category is of the other kind does
  // not appear at all.
  const categoriesOf = (c: Call, members: CatalogueApp[], isEreader: boolean) =>
    categories
      .filter((category) => category.isEreader === isEreader)
      .map((category) => ({
        Id: category.id,
        Name: category.name[languageOf(c)],
        Themes: members.filter((app) => app.category === category.id).map((app) => storeApp(c, app)),
      }));

  service.get('/api/store/grades', (c) =>
    success(
      c,
      grades.map(({ Id, Name }) => ({ Id, Name })),
    ),
  );

  service.get('/api/v2/store/grades/:grade', (c) => {
    const grade = id(c, 'grade');
    // Without this check an unknown grade would look like a grade in which nothing is taught.
    if (!grades.some((each) => each.Id === grade)) return refusal(c, 'Không có lớp này.');
    // A subject counts as taught when the grade has at least one series for it. Supplements alone
    // do not bring a subject into this list.
    const taught = subjects.filter((subject) => series.some((each) => each.grade === grade && each.subject === subject.Id));
    return success(
      c,
      taught.map((subject) => ({
        ...subjectFields(c, subject),
        Series: series
          .filter((each) => each.grade === grade && each.subject === subject.Id)
          .map((each, index) => ({
            Id: each.id,
            Name: each.name,
            ImageURL: `${pictures(c)}images/Series/${each.id}.png`,
            ImageName: `${each.id}.png`,
            Priority: index + 1,
            IdGrade: grade,
            IdSubject: subject.Id,
            Version: 1,
            Type: each.type,
            Labels: labelsOf(each.labels),
          })),
        Supplements: supplements
          .filter((each) => each.subject === subject.Id && each.grades.includes(grade))
          .map((each, index) => supplementFields(c, each, index + 1)),
      })),
    );
  });

  // An unknown place is not refused here: no app matches, and the categories come back empty.
  service.get('/api/store/grades/:grade/subjects/:subject/series/:series', (c) => {
    const place = { IdGrade: id(c, 'grade'), IdSubject: id(c, 'subject'), IdSeries: id(c, 'series') };
    return success(
      c,
      categoriesOf(
        c,
        apps.filter((app) => isAt(app, place)),
        false,
      ),
    );
  });

  service.get('/api/store/grades/:grade/subjects/:subject/series/:series/detail', (c) => {
    // All three ids must fit together, so a series that exists but is asked for under another
    // grade or subject is refused.
    const found = series.find(
      (each) => each.id === id(c, 'series') && each.grade === id(c, 'grade') && each.subject === id(c, 'subject'),
    );
    if (!found) return refusal(c, 'Không có bộ sách này.');
    return success(c, {
      Name: found.name,
      NameGrade: grades.find((each) => each.Id === found.grade)?.Name,
      NameSubject: subjects.find((each) => each.Id === found.subject)?.Name,
      ColorBg: found.colour,
      ColorText: found.textColour,
    });
  });

  // Here supplements are numbered over all grades of their subject, and subjects without any
  // supplement are left out.
  service.get('/api/store/supplements', (c) =>
    success(
      c,
      subjects
        .filter((subject) => supplements.some((each) => each.subject === subject.Id))
        .map((subject) => ({
          ...subjectFields(c, subject),
          Supplements: supplements
            .filter((each) => each.subject === subject.Id)
            .map((each, index) => supplementFields(c, each, index + 1)),
        })),
    ),
  );

  // Serves both supplement routes below, with and without a grade, and shows the e-reader
  // categories where the series route shows the others.
  const supplementApps = (c: Call) => {
    const grade = id(c, 'grade');
    // A grade of 0 spreads to nothing, so `IdGrade` is missing from the place and `isAt` accepts
    // apps of every grade. Putting 0 in as a value would instead demand apps whose grade is 0.
    const place = { ...(grade && { IdGrade: grade }), IdSubject: id(c, 'subject'), IdSupplement: id(c, 'supplement') };
    return success(
      c,
      categoriesOf(
        c,
        apps.filter((app) => isAt(app, place)),
        true,
      ),
    );
  };
  service.get('/api/store/supplements/:subject/:supplement', supplementApps);
  service.get('/api/store/supplements/:grade/:subject/:supplement', supplementApps);

  // A missing kind is passed on as an empty text, and a missing or unreadable id as 0. Pictures
  // are chosen by the caller's language; a banner with an empty `ImageURL` keeps it, since a
  // prefix alone would look like a picture's address.
  service.get('/api/banners/:page/:action/:kind?/:id?', (c) =>
    success(
      c,
      banners(c.req.param('kind') ?? '', Number(c.req.param('id')) || 0).map((group) => ({
        ...group,
        BannerDetails: group.BannerDetails.map((banner) => ({
          ...banner,
          ImageURL: banner.ImageURL && `${pictures(c)}Banners/${languageOf(c)}/${banner.ImageURL}`,
        })),
      })),
    ),
  );

  service.get('/api/store/themes/:id/shortcut', (c) => {
    const app = appById(id(c, 'id'));
    return app ? success(c, app.position) : refusal(c, 'Không có ứng dụng này.');
  });

  service.post('/api/store/themes/search', (c) => {
    // The key goes through the same `plain` as the names below. It may come out empty, and since
    // every text includes the empty one, the filter asks for `key` first: a blank search finds
    // nothing rather than the whole store.
    const key = plain(text(c.get('fields').Key));
    return success(
      c,
      apps
        .filter((app) => key && (plain(app.name).includes(key) || plain(app.nameVi).includes(key)))
        .map((app) => storeApp(c, app)),
    );
  });

  // The page of one app. The `:own` part of the path is not read: whose library decides `Owned`
  // comes from the form fields. Star counts, total and average are taken from a single `votesOf`
  // result, so they agree with each other.
  service.post('/api/store/:own/grades/subjects/themes', (c) => {
    const fields = c.get('fields');
    const app = appById(number(fields.ThemeId));
    if (!app) return refusal(c, 'Không có ứng dụng này.');
    const owner = ownerOf(sandbox, fields);
    const votes = votesOf(sandbox, app);
    const category = categories.find((each) => each.id === app.category);
    return success(c, {
      ...materialFields(c, sandbox, app),
      Name: languageOf(c) === 'vi' ? app.nameVi : app.name,
      NameVn: app.nameVi,
      IdServerData: idServerData,
      VersionTheme: app.versionName,
      ImageURL: cover(c, app),
      DescriptionVersion: app.versionNotes,
      SupplementName: supplements.find((each) => each.id === app.position.IdSupplement)?.name ?? '',
      Support: app.support,
      Labels: labelsOf(app.labels),
      ...teachingOf(app),
      Categories: category
        ? [
            {
              Id: category.id,
              Name: category.name[languageOf(c)],
              Priority: category.priority,
              IsEreader: category.isEreader,
            },
          ]
        : [],
      Votes: votes.list,
      StarCounts: votes.counts,
      TotalVote: votes.total,
      AverageVoteStar: votes.average,
      Previews: app.previews.map((preview) => ({ Type: preview.Type, URL: sandbox.address(c, 'main') + preview.path })),
      Owned: owner.library.some((entry) => entry.IdTheme === app.id),
    });
  });

  service.post('/api/store/:own/suggestions', (c) => {
    const fields = c.get('fields');
    // A series without suggestions gives an empty list. The apps come out in the order of the
    // catalogue, not in that of `suggested`.
    const chosen = suggested[number(fields.SeriesId)] ?? [];
    const owner = ownerOf(sandbox, fields);
    return success(
      c,
      apps.filter((app) => chosen.includes(app.id)).map((app) => storeApp(c, app, owner)),
    );
  });

  // The two position calls answer without the envelope; a user who never chose has no position at all.
  service.post('/api/apiaccount/getseriesusagehistory', (c) => {
    const fields = c.get('fields');
    return c.json(ownerOf(sandbox, fields).positions[number(fields.TypeScreen)] ?? null);
  });
  service.post('/api/apiaccount/setseriesusagehistory', (c) => {
    const fields = c.get('fields');
    // Replaces the whole position kept for this `TypeScreen`; nothing of the former one is merged
    // in. The series arrives as `Id`, not as `IdSeries`.
    ownerOf(sandbox, fields).positions[number(fields.TypeScreen)] = {
      IdGrade: number(fields.IdGrade),
      IdSubject: number(fields.IdSubject),
      IdSeries: number(fields.Id),
      IdSupplement: number(fields.IdSupplement),
    };
    return success(c, null);
  });
}

/** What the catalogue keeps of an app, by the names of its own table. */
export function materialFields(c: Call, sandbox: Sandbox, app: CatalogueApp) {
  // The app's own id fills several id fields and the priority as well, so these always agree for
  // one app, while `IdLevelCategory` carries its grade.
  return {
    Id: app.id,
    IdLevelRUX: app.id,
    IdLevel: app.id,
    IdLevelCategory: app.position.IdGrade,
    IdMaterial: app.id,
    IdApplicationMg: app.id,
    IdServer: 1,
    Type: app.type,
    TemplateForKOB: app.template,
    ImageName: `${app.id}.png`,
    Price: 0,
    Author: 'Nhóm Pelorin',
    PublishingHouse: 'Pelorin',
    Description: app.description,
    DescriptionVN: app.descriptionVi,
    Priority: app.id,
    Version: app.version,
    LinkAPI: sandbox.address(c, 'content'),
    SoldQuantity: app.sold,
    Memory: app.memory,
  };
}

/** Votes of an app: those it came with and those of this sandbox's users. `counts` begins with one star. */
function votesOf(sandbox: Sandbox, app: CatalogueApp) {
  // Gathers the ratings of every owner in memory, not just the caller's; an owner who has not
  // rated this app adds nothing.
  const own = Object.values(sandbox.memory.data.owners).flatMap((owner) => owner.ratings[app.id] ?? []);
  const before = app.votes.reduce((sum, count) => sum + count, 0);
  // Index 0 holds the votes with one star, so a rating of 5 raises the count at index 4. The
  // counts add up to `total` as long as each `StarScore` is a whole number from 1 to the length of
  // `app.votes`.
  const counts = app.votes.map((count, index) => count + own.filter((rating) => rating.StarScore === index + 1).length);
  const total = before + own.length;
  // The sample gives only an average, so its sum of stars is worked back from it. With 10 votes
  // averaging 4.5 and one new rating of 1, that is 45 + 1 = 46 stars over 11 votes, 4.1818, which
  // is rounded to 4.18 below.
  const stars = app.average * before + own.reduce((sum, rating) => sum + rating.StarScore, 0);
  // Users' own ratings stand before the sample reviews. An app without votes gets an average of 0,
  // as dividing by zero would give NaN.
  return { list: [...own, ...reviews(app.id)], counts, total, average: total ? Math.round((stars / total) * 100) / 100 : 0 };
}

/** A text as people search for it: small letters without accents. */
const plain = (value: string): string => withoutAccents(value).toLowerCase().trim();
