import { UIStrings, useLanguage } from '@/core';
import styles from './roles.module.css';

/** What a user can be, by the server's numbers. */
const SignUpRoles = [
  { id: 3, Name: 'Parents' },
  { id: 4, Name: 'Teachers' },
  { id: 5, Name: 'Students' },
] as const;

/** One of the roles is chosen, or none yet. */
export function RoleControl({ role, onChoose }: { role: number | null; onChoose(role: number): void }) {
  const language = useLanguage();
  return (
    <div className={styles.roles}>
      {SignUpRoles.map(({ id, Name }) => (
        <button key={id} type="button" aria-pressed={id === role} onClick={() => onChoose(id)}>
          {UIStrings[Name][language]}
        </button>
      ))}
    </div>
  );
}
