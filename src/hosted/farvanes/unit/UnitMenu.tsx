/*
 * Shows a unit's four reviews as rows, with a way to its word list and to the settings. The unit
 * comes from the route, and its id loads the reviews; a row is matched to its review by place. The
 * loaded list also decides whether the fourth row is active, and goes along to the game as its
 * progress. A hint stands on top until it is closed, which is remembered in the key-value store.
 */
import { Info, List, X } from 'lucide-react';
import { useState } from 'react';
import { useLoadWhenShown } from '@/hosted/kit';
import { keyValue } from '@/platform';
import { Parts } from '@/widgets';
import { I18n, inLanguage } from '../farvanes';
import { useCourse, useParams } from '../navigation';
import { loadReviews } from '../server/scores';
import { FarvanesWaiting } from '../widgets/FarvanesWaiting';
import { HeaderBar } from '../widgets/HeaderBar';
import { ReviewRow } from './ReviewRow';
import styles from './UnitMenu.module.css';
import { unitTitle } from './unitTitle';
import { areFirstPassed } from './unlock';

const hintKey = '@HintComplete';
const numbers = [1, 2, 3, 4];

/** The four reviews of a unit. */
export function UnitMenu() {
  const { data: unit } = useParams('Unit Menu');
  const { goBack, push } = useCourse();
  const t = I18n.useTexts();
  // Read from the store once, on the first render; an unset or empty value shows the hint.
  const [isHintShown, setHintShown] = useState(() => !keyValue.get(hintKey));
  const loading = useLoadWhenShown(() => loadReviews(unit.id));
  // Before the first load this is empty, so all four rows stand there at once, without names and
  // at progress 0. The failure view appears only when there is no data at all.
  const reviews = loading.data ?? [];

  const closeHint = () => {
    setHintShown(false);
    // The state above hides the hint now, the stored value on later visits.
    keyValue.set(hintKey, 'true');
  };
  return (
    <div className={styles.screen}>
      <HeaderBar
        title={unitTitle(unit)}
        onBack={goBack}
        secondIcon={<List />}
        secondLabel={t('WordList')}
        onSecondClick={() => push('Unit Detail', { data: unit })}
        onSettingClick={() => push('Settings')}
      />
      <div className={styles.body}>
        {isHintShown && (
          <div className={styles.hint}>
            <Info />
            <p>{t('Hint_Complete')}</p>
            <button type="button" aria-label={inLanguage('Close', 'Đóng')} onClick={closeHint}>
              <X />
            </button>
          </div>
        )}
        {loading.isFailed && !loading.data ? (
          <FarvanesWaiting loading={loading} />
        ) : (
          <Parts>
            {numbers.map((reviewNumber) => {
              // Review numbers count from 1, places from 0: number 4 reads place 3. It is
              // undefined while that review isn't loaded, and then a press on the row does
              // nothing.
              const review = reviews[reviewNumber - 1];
              return (
                <ReviewRow
                  key={reviewNumber}
                  reviewNumber={reviewNumber}
                  title={review?.name ?? ''}
                  completed={review?.progress ?? 0}
                  activated={reviewNumber < 4 || areFirstPassed(reviews)}
                  onPress={() =>
                    review && push('Review Game', { data: unit, reviewId: review.id, reviewNumber, progress: reviews })
                  }
                />
              );
            })}
          </Parts>
        )}
      </div>
    </div>
  );
}
