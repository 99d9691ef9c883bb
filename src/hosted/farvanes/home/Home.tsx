import { NavigationService } from '@/core';
import styles from './Home.module.css';
import { HomeHeader } from './HomeHeader';
import { UnitList } from './UnitList';

/** Where the course begins. Back from here leaves it. */
export const Home = () => (
  <div className={styles.screen}>
    <HomeHeader onBack={() => NavigationService.pop()} />
    <div className={styles.units}>
      <UnitList />
    </div>
  </div>
);
