import { StoreImages } from '@/img/AppStore';
import styles from './SchoolThings.module.css';
import { BgElement } from './StoreWidgets/BgElement';

/** What lies on the desk of the library: it tells the pupil's own apps from the store at first sight. */
export const SchoolThings = () => (
  <div className={styles.things}>
    {(['dot', 'circle', 'ruler', 'paint', 'glass', 'pencil'] as const).map((name) => (
      <BgElement key={name} source={StoreImages[name]} className={styles[name]} />
    ))}
  </div>
);
