/*
 * Two pages that lead from the practice tests to the grades of one, and from a grade to its tests.
 * They load in different ways. The practice tests are drawn from the store, and their request only
 * reports a failure; the grades come straight from the reply to theirs.
 */
import { ClipboardCheck } from 'lucide-react';
import { useState } from 'react';
import { SkyScreen } from '@/hosted/course';
import { useLoad } from '@/hosted/kit';
import { practiceTest } from '../practiceTest';
import { ListContent } from './ListContent';
import { ListRow } from './ListRow';
import { listFrom } from './listFrom';
import type { GradeRecord, PracticeTestRecord } from './records';

const { OrvoRootNavigation } = practiceTest;
const goBack = () => OrvoRootNavigation.pop();

/** All practice tests. Each app of the catalogue opens those of its grade at once, so nothing leads here yet. */
export function PracticeTest() {
  // The title is fixed when the page is made; the parameters aren't read again.
  const [title] = useState(() => OrvoRootNavigation.getParams<{ name?: string }>('PracticeTest')?.name ?? '');
  // Draws the page again when the list arrives in the store. The cast checks nothing, so
  // Array.isArray below decides whether there is a list to draw.
  const list = practiceTest.use((state) => state.practiceTest.practiceTestList) as PracticeTestRecord[] | null;
  // The list comes by the store.
  const loading = useLoad(
    () =>
      new Promise<never>((_, reject) => {
        // Asked of the store itself, so that each load sees what is there at that moment and not
        // at the last drawing.
        const known = practiceTest.store.getState().practiceTest.practiceTestList;
        // An empty list is an answer already: no request goes out, the promise stays open, and the
        // page shows the picture for no rows.
        if (Array.isArray(known) && known.length === 0) return;
        // Only a failure settles the promise, hence its type never. Success shows in the store,
        // from which `data` is filled below.
        practiceTest.actions.practiceTest.getData((message) => reject(new Error(message)));
      }),
  );
  return (
    <SkyScreen title={title} onBack={goBack}>
      <ListContent
        loading={{ ...loading, data: Array.isArray(list) ? list : null }}
        render={(test) => (
          <ListRow
            iconLeft={<ClipboardCheck />}
            name={test.name}
            desc={test.description}
            onTapped={() => OrvoRootNavigation.push('GradeList', test)}
          />
        )}
      />
    </SkyScreen>
  );
}

/** The grades of a practice test. */
export function GradeList() {
  const [{ id = '', name = '' }] = useState(() => OrvoRootNavigation.getParams<Partial<PracticeTestRecord>>('GradeList') ?? {});
  // Here the reply is the data itself, so what useLoad returns can be handed on unchanged.
  const grades = useLoad(() => listFrom<GradeRecord>((receive) => practiceTest.actions.practiceTest.getGradeList(id, receive)));
  return (
    <SkyScreen title={name} onBack={goBack}>
      <ListContent
        loading={grades}
        render={(grade) => <ListRow name={grade.name} onTapped={() => OrvoRootNavigation.push('UnitTest', { data: grade })} />}
      />
    </SkyScreen>
  );
}
