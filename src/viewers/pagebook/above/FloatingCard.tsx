import { type CSSProperties, type ReactNode, useState } from 'react';
import { UIStrings, useLanguage } from '@/core';
import { Popup } from '@/platform';
import { ToolBtnImages } from '@/viewers/pentool';
import { HoverButton, Movable, TintedPicture } from '@/widgets';
import styles from './FloatingCard.module.css';

interface Props {
  title: string;
  /** Width, and where it begins if not in the middle. */
  style?: CSSProperties;
  onClose(): void;
  children: ReactNode;
}

/** A white card with a title over the dimmed page, which the user can move aside. */
export function FloatingCard({ title, style, onClose, children }: Props) {
  const language = useLanguage();
  const [place, setPlace] = useState({ x: 0, y: 0 });
  return (
    <Popup ground={styles.ground} className={styles.place} style={style} aria-label={title} onClose={onClose}>
      <Movable at={place} onDrop={setPlace} className={styles.card}>
        <header className={styles.header}>
          <h2>{title}</h2>
          <HoverButton
            className={styles.close}
            height="100%"
            backgroundColorActive="rgba(0,142,211,0.15)"
            aria-label={UIStrings.Close[language]}
            onPress={onClose}
          >
            <TintedPicture src={ToolBtnImages.close.src} />
          </HoverButton>
        </header>
        {children}
      </Movable>
    </Popup>
  );
}
