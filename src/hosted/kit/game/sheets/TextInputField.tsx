import { X } from 'lucide-react';
import { type ComponentProps, type CSSProperties, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { endTyping, keepField } from '../../KeyboardHelper';
import styles from './TextInputField.module.css';

export interface TextField {
  setFocus(): void;
}

interface TextInputFieldProps extends Omit<ComponentProps<'textarea'>, 'ref' | 'value' | 'onChange' | 'style' | 'className'> {
  ref?: Ref<TextField>;
  text?: string;
  showError?: boolean;
  errorDesc?: string;
  /** A cross that empties the field. */
  showIconClean?: boolean;
  editable?: boolean;
  /** The field is a button then. */
  onPress?(): void;
  styleContainer?: CSSProperties;
  /** Of the box, over all that its state says. */
  customStyle?: CSSProperties;
  styleTextInput?: CSSProperties;
  onChangeText?(text: string): void;
}

/** A field for a text of one or more lines, whose box tells its state. The key "done" ends the editing. */
export function TextInputField({
  ref,
  text = '',
  showError = false,
  errorDesc,
  showIconClean = false,
  editable = true,
  onPress,
  styleContainer,
  customStyle,
  styleTextInput,
  onChangeText,
  ...input
}: TextInputFieldProps) {
  const field = useRef<HTMLTextAreaElement>(null);
  const [value, setValue] = useState(text);
  const [given, setGiven] = useState(text);
  // Its owner may change the text, though he needn't hand back what was typed.
  if (given !== text) {
    setGiven(text);
    setValue(text);
  }
  useImperativeHandle(ref, () => ({ setFocus: () => field.current?.focus() }));
  const change = (next: string) => {
    setValue(next);
    onChangeText?.(next);
  };
  const state = (showError && styles.wrong) || (!editable && styles.fixed) || (value && styles.filled) || '';
  return (
    <div className={styles.field} style={styleContainer}>
      <div className={`${styles.box} ${state}`} style={customStyle} role="none" onMouseDown={keepField}>
        <textarea
          rows={1}
          autoCapitalize="sentences"
          autoCorrect="off"
          enterKeyHint="done"
          {...input}
          ref={field}
          value={value}
          readOnly={!editable || Boolean(onPress)}
          style={styleTextInput}
          onClick={onPress}
          onChange={({ target }) => change(target.value)}
          onKeyDown={endTyping}
        />
        {showIconClean && value && (
          <button
            type="button"
            aria-label="Clear"
            onClick={() => {
              change('');
              field.current?.focus();
            }}
          >
            <X size={13} />
          </button>
        )}
      </div>
      {showError && errorDesc && <p role="alert">{errorDesc}</p>}
    </div>
  );
}
