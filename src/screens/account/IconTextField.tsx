/*
 * Draws a text input with an icon, inside a label so that a tap on the icon focuses it too. Each
 * edit goes out through `callback`, and the new text shows once the owner passes it back as
 * `value`. Enter takes the focus away and submits nothing.
 */
import type { ComponentProps, CSSProperties, ReactNode } from 'react';
import styles from './IconTextField.module.css';

interface Props {
  /** In pixels of the stage. */
  width: number;
  height: number;
  icon: ReactNode;
  placeholder: string;
  value: string;
  keyboardType?: ComponentProps<'input'>['inputMode'];
  /**
   * When false, the input is read-only and left out of the tab order.
   */
  editable?: boolean;
  callback?(text: string): void;
}

/** A field with an icon that tells what belongs into it. Its owner keeps the text. */
export function IconTextField({ width, height, icon, placeholder, value, keyboardType, editable = true, callback }: Props) {
  // The width goes to the stylesheet as a custom property, which `CSSProperties` doesn't know,
  // hence the cast.
  return (
    <label className={styles.field} style={{ '--width': `${width}px`, height } as CSSProperties}>
      <span className={styles.icon}>{icon}</span>
      <input
        type="text"
        aria-label={placeholder}
        placeholder={placeholder}
        value={value}
        inputMode={keyboardType}
        enterKeyHint="done"
        autoCorrect="off"
        spellCheck={false}
        readOnly={!editable}
        tabIndex={editable ? undefined : -1}
        onChange={({ target }) => callback?.(target.value)}
        onKeyDown={({ key, currentTarget }) => key === 'Enter' && currentTarget.blur()}
      />
    </label>
  );
}
