/*
 * Shows the units as a grid of cards, each of which opens the menu of its unit. Until there is
 * data, the waiting view takes the place of the grid and gets the whole loading state, with its
 * retry. The number of columns and the card width are worked out from the screen width and handed
 * to the styles.
 */
import type { CSSProperties } from 'react';
import type { Loading } from '@/hosted/kit';
import { Parts } from '@/widgets';
import { I18n, inLanguage } from '../farvanes';
import { useCourse } from '../navigation';
import type { Unit } from '../server/records';
import { contentOf } from '../server/server';
import { getDimensions } from '../sizes';
import { FarvanesWaiting } from '../widgets/FarvanesWaiting';
import { GradientButton } from '../widgets/GradientButton';
import { colorsAt, LINEAR_COLORS_LIST } from '../widgets/unitColors';
import { unitGrid } from './grid';
import styles from './UnitList.module.css';

/** All units as cards. */
export function UnitList({ loading }: { loading: Loading<Unit[]> }) {
  const { push } = useCourse();
  const { columns, cardWidth } = unitGrid(getDimensions().width);
  // Only missing data leads to the waiting view; an empty list passes and gives an empty grid.
  // Hooks must stay above this return, so that they run in each render.
  if (!loading.data) return <FarvanesWaiting loading={loading} />;
  return (
    <ul className={styles.grid} style={{ '--columns': columns, '--card': `${cardWidth}px` } as CSSProperties}>
      <Parts>
        {loading.data.map((unit, index) => (
          <UnitCard
            key={unit.id}
            unitData={unit}
            colors={colorsAt(LINEAR_COLORS_LIST, index)}
            onPress={() => push('Unit Menu', { data: unit })}
          />
        ))}
      </Parts>
    </ul>
  );
}

interface UnitCardProps {
  unitData: Unit;
  colors: readonly string[];
  onPress(): void;
}

/**
 * Colors come from the place in the list, not from the id. The unit with id 1 shows its title
 * without a name, as does one whose name is empty.
 */
function UnitCard({ unitData: { id, name, title, title_vi, image_url }, colors, onPress }: UnitCardProps) {
  I18n.useTexts();
  const picture = contentOf(image_url);
  return (
    <li className={styles.cell}>
      <GradientButton className={styles.card} colors={colors} onPress={onPress}>
        {id !== 1 && name && <span>{name}</span>}
        <strong lang={I18n.language}>{inLanguage(title, title_vi)}</strong>
      </GradientButton>
      {picture && <img src={picture} alt="" draggable={false} />}
    </li>
  );
}
