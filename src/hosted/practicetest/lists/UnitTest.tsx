/*
 * Shows the tests of one grade and opens the one that is tapped. The grade comes from the
 * navigation parameters and its id goes into the request. What useLoad reports is handed to
 * ListContent, which draws waiting, failure and rows alike.
 */
import { ListChecks } from 'lucide-react';
import { useState } from 'react';
import { HeaderScreen } from '@/hosted/course';
import { appStrings, useLoad } from '@/hosted/kit';
import { practiceTest } from '../practiceTest';
import { ListContent } from './ListContent';
import { ListRow } from './ListRow';
import { listFrom } from './listFrom';
import type { GradeRecord, UnitTestRecord } from './records';

const { OrvoRootNavigation } = practiceTest;

/** As the app's first page it leads back to the host. */
function goBack(): void {
  // Opened from GradeList it has a page beneath it and pops; alone on the stack there is nothing
  // to pop to.
  if (OrvoRootNavigation.getStackLength() > 1) OrvoRootNavigation.pop();
  else OrvoRootNavigation.leave();
}

/** The tests of a grade. */
export function UnitTest() {
  // Read once, when the page is made, so its grade stays the same however often it is drawn.
  const [grade] = useState(() => OrvoRootNavigation.getParams<{ data?: GradeRecord }>('UnitTest')?.data);
  const tests = useLoad(() =>
    listFrom<UnitTestRecord>((receive) => practiceTest.actions.practiceTest.getUnitTest(grade?.id ?? '', receive)),
  );
  return (
    <HeaderScreen title={appStrings.academy_title} onBack={goBack}>
      <ListContent
        loading={tests}
        render={(test) => (
          <ListRow iconLeft={<ListChecks />} name={test.name} onTapped={() => OrvoRootNavigation.push('UnitTestDetail', test)} />
        )}
      />
    </HeaderScreen>
  );
}
