import { farvanes } from '../farvanes';
import styles from './Home.module.css';
import { HomeHeader } from './HomeHeader';
import { UnitList } from './UnitList';

/** Where the course begins. Back from here leaves it. */
export const Home = () => (
  <div className={styles.screen}>
    <HomeHeader onBack={farvanes.OrvoRootNavigation.leave} />
    <div className={styles.units}>
      <UnitList />
    </div>
  </div>
);
