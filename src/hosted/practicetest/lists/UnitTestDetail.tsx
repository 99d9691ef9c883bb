import { useState } from 'react';
import { HeaderScreen } from '@/hosted/course';
import { appStrings } from '@/hosted/kit';
import { ScaleButton } from '@/widgets';
import { practiceTest } from '../practiceTest';
import { ListContent } from './ListContent';
import styles from './lists.module.css';
import type { UnitTestPart, UnitTestRecord } from './records';
import { useReply } from './useReply';

const { OrvoRootNavigation } = practiceTest;

/** The parts of a test, and the way into it. */
export function UnitTestDetail() {
  const [{ id = '', name, time }] = useState(() => OrvoRootNavigation.getParams<Partial<UnitTestRecord>>('UnitTestDetail') ?? {});
  const parts = useReply<UnitTestPart>((receive) => practiceTest.actions.practiceTest.getUnitTestDetail(id, receive));
  return (
    <HeaderScreen title={appStrings.academy_detail_title} onBack={() => OrvoRootNavigation.pop()}>
      {parts?.length ? <h2 className={styles.name}>{name}</h2> : null}
      <ListContent
        rows={parts}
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
      {parts?.length ? (
        <ScaleButton className={styles.start} onPress={() => OrvoRootNavigation.push('TestPlayGround', { id, time })}>
          {appStrings.academy_detail_button_start_test}
        </ScaleButton>
      ) : null}
    </HeaderScreen>
  );
}
