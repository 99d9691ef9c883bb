/*
 * Loads the units and the user's scores separately, so that the list can appear without waiting
 * for the scores. The header offers its own retry only when the units are there; otherwise the one
 * given to the list starts both loads again.
 */
import { useLoadWhenShown } from '@/hosted/kit';
import { farvanes } from '../farvanes';
import { loadUnitsOfUser } from '../server/scores';
import { server } from '../server/server';
import styles from './Home.module.css';
import { HomeHeader } from './HomeHeader';
import { UnitList } from './UnitList';

/** Where the course begins. Back from here leaves it. */
export function Home() {
  const units = useLoadWhenShown(server.units);
  const progress = useLoadWhenShown(loadUnitsOfUser);
  const retry = () => {
    units.retry();
    progress.retry();
  };
  return (
    <div className={styles.screen}>
      <HomeHeader
        units={progress.data}
        onRetry={progress.isFailed && units.data !== null && progress.retry}
        onBack={farvanes.OrvoRootNavigation.leave}
      />
      <div className={styles.units}>
        <UnitList loading={{ ...units, retry }} />
      </div>
    </div>
  );
}
