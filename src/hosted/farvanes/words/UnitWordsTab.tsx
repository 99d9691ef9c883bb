/*
 * Lists all units with picture, label and titles in English and Vietnamese; a tap opens the words
 * of the unit. The whole unit record goes along as the route parameter, so the next screen needn't
 * load it. A unit's colours follow from its place in the list, not from its id.
 */
import { useLoad } from '@/hosted/kit';
import { Parts } from '@/widgets';
import { useCourse } from '../navigation';
import { contentOf, server } from '../server/server';
import { FarvanesWaiting } from '../widgets/FarvanesWaiting';
import { UnitLabel } from '../widgets/UnitLabel';
import { colorsAt, LINEAR_COLORS_LIST } from '../widgets/unitColors';
import { usePressGuard } from '../widgets/usePressGuard';
import styles from './UnitWordsTab.module.css';

/** The units, each a way to its words. */
export function UnitWordsTab() {
  const { push } = useCourse();
  const loading = useLoad(server.units);
  // One guard serves all rows, so hasty taps on two different units open only the first.
  const open = usePressGuard(push);
  if (!loading.data) return <FarvanesWaiting loading={loading} />;
  return (
    <ul className={styles.list}>
      <Parts>
        {loading.data.map((unit, index) => {
          // Without a picture the gradient stays as a plain ground. Gradient and label are both
          // chosen by the same index and start over after ten: the eleventh unit has index 10, and
          // 10 % 10 = 0 gives it the first colours.
          const picture = contentOf(unit.image_url);
          return (
            <li key={unit.id}>
              <button type="button" onClick={() => open('Unit Detail', { data: unit })}>
                <span
                  className={styles.picture}
                  style={{ background: `linear-gradient(110deg, ${colorsAt(LINEAR_COLORS_LIST, index).join()})` }}
                >
                  {picture && <img src={picture} alt="" draggable={false} />}
                </span>
                <span className={styles.texts}>
                  <UnitLabel unit={unit} position={index} />
                  <strong lang="en">{unit.title}</strong>
                  <span lang="vi">{unit.title_vi}</span>
                </span>
              </button>
            </li>
          );
        })}
      </Parts>
    </ul>
  );
}
