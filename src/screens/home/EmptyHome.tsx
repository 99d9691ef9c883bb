import { Tab } from '@/core';
import styles from './PelorinMainSc.module.css';
import { TabBar } from './TabBar';

/** The home screen until its first tab is chosen. Part of the first script, so it asks for little. */
export function EmptyHome() {
  return (
    <div className={styles.empty} inert>
      <TabBar current={Tab.Store} onChange={() => {}} />
    </div>
  );
}
