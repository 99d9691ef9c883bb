import { ClipboardCheck } from 'lucide-react';
import { useEffect, useState } from 'react';
import { SkyScreen } from '@/hosted/course';
import { practiceTest } from '../practiceTest';
import { ListContent } from './ListContent';
import { ListRow } from './ListRow';
import type { GradeRecord, PracticeTestRecord } from './records';
import { useReply } from './useReply';

const { OrvoRootNavigation } = practiceTest;
const goBack = () => OrvoRootNavigation.pop();

/** All practice tests. Each app of the catalogue opens those of its grade at once, so nothing leads here yet. */
export function PracticeTest() {
  const [title] = useState(() => OrvoRootNavigation.getParams<{ name?: string }>('PracticeTest')?.name ?? '');
  const list = practiceTest.use((state) => state.practiceTest.practiceTestList) as PracticeTestRecord[] | null;
  useEffect(() => {
    const known = practiceTest.store.getState().practiceTest.practiceTestList;
    if (!(Array.isArray(known) && known.length === 0)) practiceTest.actions.practiceTest.getData();
  }, []);
  return (
    <SkyScreen title={title} onBack={goBack}>
      <ListContent
        rows={Array.isArray(list) ? list : undefined}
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
  const grades = useReply<GradeRecord>((receive) => practiceTest.actions.practiceTest.getGradeList(id, receive), []);
  return (
    <SkyScreen title={name} onBack={goBack}>
      <ListContent
        rows={grades}
        render={(grade) => <ListRow name={grade.name} onTapped={() => OrvoRootNavigation.push('UnitTest', { data: grade })} />}
      />
    </SkyScreen>
  );
}
