/*
 * Shows the user's units with a progress circle for each review, below a header with the progress
 * of the course. The same loader feeds two separate loads: `loading` fills the list, and
 * `progress` fills the header. A press on a unit hands its loaded record on to the unit menu.
 */
import { useLoad, useLoadWhenShown } from '@/hosted/kit';
import { Parts, ProgressCircle } from '@/widgets';
import { I18n, inLanguage } from '../farvanes';
import { ProgressHeader } from '../home/ProgressHeader';
import { useCourse } from '../navigation';
import type { Unit } from '../server/records';
import { loadUnitsOfUser } from '../server/scores';
import { normalize } from '../sizes';
import { FarvanesWaiting } from '../widgets/FarvanesWaiting';
import { HeaderBar } from '../widgets/HeaderBar';
import { UnitLabel } from '../widgets/UnitLabel';
import { colorsAt, LINEAR_COLORS_LIST } from '../widgets/unitColors';
import styles from './Profile.module.css';

/** The best score of every review. */
export function Profile() {
  const { goBack, push } = useCourse();
  const t = I18n.useTexts();
  const loading = useLoad(loadUnitsOfUser);
  const progress = useLoadWhenShown(loadUnitsOfUser);
  // For the waiting view, which stands in while there is no list: one press restarts both loads.
  // Once the list is there, a failed header offers a retry of its own that leaves the list alone.
  const retry = () => {
    loading.retry();
    progress.retry();
  };
  return (
    <div className={styles.screen}>
      <div className={styles.top}>
        <HeaderBar hideRight title={t('Profile')} onBack={goBack} />
        <ProgressHeader units={progress.data} onRetry={progress.isFailed && loading.data !== null && progress.retry} />
      </div>
      {loading.data ? (
        <ul className={styles.list}>
          <Parts>
            {loading.data.map((unit, index) => (
              <li key={unit.id}>
                <button type="button" onClick={() => push('Unit Menu', { data: unit })}>
                  <UnitScores unit={unit} position={index} />
                </button>
              </li>
            ))}
          </Parts>
        </ul>
      ) : (
        <FarvanesWaiting loading={{ ...loading, retry }} />
      )}
    </div>
  );
}

/**
 * The unit's position picks one colour for all its circles. A review without progress counts as 0;
 * one of 70 gives the circle 0.7 and the text 70%.
 */
function UnitScores({ unit, position }: { unit: Unit; position: number }) {
  // The ring's thickness is divided by this width, so it falls as the circle grows: about 7.8 at a
  // width of 55, about 6.2 at 69.
  const width = normalize(55);
  return (
    <>
      <span className={styles.title}>
        <UnitLabel unit={unit} position={position} />
        {inLanguage(unit.title, unit.title_vi)}
      </span>
      <span className={styles.reviews}>
        {unit.reviews?.map(({ id, name, progress = 0 }) => (
          <span key={id}>
            <ProgressCircle
              width={width}
              thickness={(4 * 107) / width}
              turn={240}
              progress={progress / 100}
              colorBook={colorsAt(LINEAR_COLORS_LIST, position)}
              isBlended
              colorZero="#E7EFF8"
              colorTextContent="#526375"
              textContent={`${progress}%`}
              duration={2000}
            />
            {name}
          </span>
        ))}
      </span>
    </>
  );
}
