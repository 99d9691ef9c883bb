import type { ComponentProps } from 'react';
import { removeEmojis } from '@/hosted/kit';

interface NameFieldProps extends Omit<ComponentProps<'input'>, 'onChange' | 'onSubmit'> {
  onChange(name: string): void;
  /** Enter was pressed. */
  onSubmit?(): void;
}

/** Takes a folder's name. Emoji don't stay in it; as long as a letter is being put together, nothing is written into it. */
export const NameField = ({ onChange, onSubmit, ...input }: NameFieldProps) => (
  <input
    {...input}
    // The user has just asked for it.
    autoFocus
    autoComplete="off"
    enterKeyHint="done"
    maxLength={30}
    onChange={({ target, nativeEvent }) =>
      onChange((nativeEvent as InputEvent).isComposing ? target.value : removeEmojis(target.value))
    }
    onCompositionEnd={({ currentTarget }) => onChange(removeEmojis(currentTarget.value))}
    onKeyDown={({ key, nativeEvent }) => {
      if (key === 'Enter' && !nativeEvent.isComposing) onSubmit?.();
    }}
  />
);
