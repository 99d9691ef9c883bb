import { type CSSProperties, useEffect, useState } from 'react';
import type { LmsReactionKind } from '@/core';
import { ScaleButton } from '@/widgets';
import styles from './EmotionPicker.module.css';
import { getDataEmotion } from './kinds';

/** A row of reactions that come up one after another. Whoever shows it closes it. */
export function EmotionPicker({ callback }: { callback(kind: LmsReactionKind): void }) {
  const [kinds, setKinds] = useState<LmsReactionKind[] | null>(null);
  useEffect(() => void getDataEmotion().then(setKinds), []);
  return (
    kinds && (
      <span className={styles.picker} role="menu">
        {kinds.map((kind, place) => (
          <ScaleButton
            key={kind.Id}
            role="menuitem"
            activeScale={1.1}
            aria-label={kind.Name}
            style={{ '--delay': `${10 + 50 * place}ms` } as CSSProperties}
            onPress={() => callback(kind)}
          >
            <img src={kind.ImageUrl} alt="" />
          </ScaleButton>
        ))}
      </span>
    )
  );
}
