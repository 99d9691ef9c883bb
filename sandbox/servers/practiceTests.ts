/*
 * Answers the calls of the practice tests out of fixed data: the list of test kinds, the grades,
 * the tests of one grade, the points of each part, the questions and the handing in of a result.
 * One function registers the whole set below each of two base paths, so both behave alike. The
 * calls for parts, questions and results share one refusal for an unknown test. Only the result
 * call writes: it appends to the `testResults` of the owner found by the user's name.
 */
import { unitTests } from '../data/practiceTests/unitTests.ts';
import { nameOfUser, ownerByName } from '../owner.ts';
import type { Sandbox } from '../sandbox.ts';
import type { Call, Service } from '../service.ts';
import { withFiles } from './withFiles.ts';

const catalogue = [
  { id: 1, name: 'Unit tests', description: 'One for each unit, with the words, sounds and stories that you have just learned.' },
  { id: 2, name: 'At the end of a term', description: 'All units together. Take your time.' },
];

/** The practice tests. Their gatekeeper stands in `hosted.ts`. */
export function addPracticeTests(service: Service, sandbox: Sandbox): void {
  // The course asks for the same tests without the prefix.
  for (const base of ['/mas/external/academy', '/mas/academy']) addTests(service, sandbox, base);
}

function addTests(service: Service, sandbox: Sandbox, base: string): void {
  // The id comes as query text. A missing one becomes NaN, which equals no id, so it ends in
  // `refuse` like an unknown one.
  const wanted = (c: Call) => unitTests.find(({ id }) => id === Number(c.req.query('id')));
  // The 400 is a field of the body; no HTTP status is passed to `c.json`.
  const refuse = (c: Call) => c.json({ status: 400, message: 'This test could not be found.' });

  service.get(`${base}/practice-test`, (c) => c.json(catalogue));
  // Id 2 gets grades 3 and 4; any other id, or none, gets all four.
  service.get(`${base}/grade`, (c) =>
    c.json([1, 2, 3, 4].map((id) => ({ id, name: `Grade ${id}` })).slice(c.req.query('id') === '2' ? 2 : 0)),
  );

  service.get(`${base}/unittest`, (c) =>
    c.json(
      unitTests.filter(({ grade }) => grade === Number(c.req.query('id'))).map(({ id, name, time }) => ({ id, name, time })),
    ),
  );

  service.get(`${base}/part`, (c) => {
    const test = wanted(c);
    if (!test) return refuse(c);
    return c.json(
      test.parts.map(({ name, list }) => {
        // Points may be fractions, so they are added up as whole hundredths and divided once at
        // the end. Three questions of 0.1 give 10 * 3 = 30 and then 0.3, where adding 0.1 three
        // times would give 0.30000000000000004.
        const points = list.flatMap((section) =>
          section.list.map(({ totalQuestion }) => Math.round(100 * section.pointOnceQuestion) * totalQuestion),
        );
        return { name, totalPoint: points.reduce((sum, each) => sum + each, 0) / 100 };
      }),
    );
  });

  service.get(`${base}/questions`, (c) => {
    const test = wanted(c);
    return test ? withFiles(c, sandbox, test.parts) : refuse(c);
  });

  service.post(`${base}/result`, (c) => {
    const { id, point } = c.get('fields');
    if (!unitTests.some((test) => test.id === Number(id))) return refuse(c);
    const owner = ownerByName(sandbox, nameOfUser(c));
    // Each handing in adds an entry, so a test done twice is listed twice.
    owner.testResults.push({ id: Number(id), point: Number(point) });
    return c.json({ status: 200 });
  });
}
