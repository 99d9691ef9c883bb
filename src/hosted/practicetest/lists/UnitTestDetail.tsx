/*
 * Lists the parts of one test with their points, and starts it. The record that the list of tests
 * pushed supplies id, name and time: the id asks for the parts, and id and time go on to the
 * runner. Heading and start button appear only when at least one part is there, so an empty test,
 * or one not yet loaded, can't be started from here.
 */
import { useState } from 'react';
import { HeaderScreen } from '@/hosted/course';
import { appStrings, useLoad } from '@/hosted/kit';
import { ScaleButton } from '@/widgets';
import { practiceTest } from '../practiceTest';
import { ListContent } from './ListContent';
import { listFrom } from './listFrom';
import styles from './lists.module.css';
import type { UnitTestPart, UnitTestRecord } from './records';

const { OrvoRootNavigation } = practiceTest;

/** The parts of a test, and the way into it. */
export function UnitTestDetail() {
  // Kept from the first drawing on. Without parameters an empty object takes their place, as
  // taking undefined apart would throw.
  const [{ id = '', name, time }] = useState(() => OrvoRootNavigation.getParams<Partial<UnitTestRecord>>('UnitTestDetail') ?? {});
  // The request answers by a callback; listFrom makes a promise of it, which is rejected when the
  // answer is no list.
  const parts = useLoad(() =>
    listFrom<UnitTestPart>((receive) => practiceTest.actions.practiceTest.getUnitTestDetail(id, receive)),
  );
  return (
    <HeaderScreen title={appStrings.academy_detail_title} onBack={() => OrvoRootNavigation.pop()}>
      {parts.data?.length ? <h2 className={styles.name}>{name}</h2> : null}
      <ListContent
        loading={parts}
        render={(part, index) => (
          <div className={styles.part}>
            <span>
              Part {index + 1}
              <b>{part.name}</b>
            </span>
            <strong>{part.totalPoint} points</strong>
          </div>
        )}
      />
      {parts.data?.length ? (
        <ScaleButton className={styles.start} onPress={() => OrvoRootNavigation.push('TestPlayGround', { id, time })}>
          {appStrings.academy_detail_button_start_test}
        </ScaleButton>
      ) : null}
    </HeaderScreen>
  );
}
