import { ChevronLeft } from 'lucide-react';
import type { ComponentProps, ReactNode } from 'react';
import { OneByOne } from '@/widgets';
import { I18n } from '../farvanes';
import styles from './Sheet.module.css';

interface SheetProps {
  /** As high as most of the screen, with a handle; otherwise as high as a question. */
  kind?: 'tall' | 'question';
  children: ReactNode;
}

/** What the course shows by `PopupComponentManager`. */
export const Sheet = ({ kind = 'tall', children }: SheetProps) => (
  <div className={styles.sheet} data-kind={kind}>
    {children}
  </div>
);

/** What a sheet shows in turn. Without content it leaves the room to another one. */
export const SheetFace = (face: ComponentProps<typeof OneByOne>) => <OneByOne {...face} className={styles.face} />;

/** Top of a sheet, or of one of its faces, that leads back. */
export function SheetTitle({ title, onBack }: { title: string; onBack(): void }) {
  const t = I18n.useTexts();
  return (
    <header className={styles.title}>
      <button type="button" aria-label={t('Go_Back')} onClick={onBack}>
        <ChevronLeft />
      </button>
      <h2>{title}</h2>
    </header>
  );
}
