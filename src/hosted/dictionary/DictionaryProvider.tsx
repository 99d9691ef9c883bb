import { type CSSProperties, createContext, type ReactNode, useContext } from 'react';
import styles from './DictionaryProvider.module.css';
import type { Dictionary } from './makeDictionary';
import { TextSize } from './textSize';

const DictionaryContext = createContext<Dictionary | null>(null);

/** The dictionary in which a component is drawn: its store, actions, texts and popups. The component follows its language. */
export function useDictionary(): Dictionary {
  const dictionary = useContext(DictionaryContext);
  if (!dictionary) throw new Error('This belongs into a dictionary.');
  dictionary.I18n.useTexts();
  return dictionary;
}

/**
 * Lends a dictionary to what is drawn in it, and its look to their style sheets: the colour `--primary`, the picture `--ground`,
 * the faces `--regular`, `--medium`, `--bold`, `--italic`, `--bold-italic` and `--meaning`. Sizes are written `calc(16 * var(--unit))`, those
 * of texts `calc(16 * var(--unit) + var(--more))`, which grows with the chosen text size. Places and gaps beside them are written
 * `calc(16 * var(--px))`: pixels on phones, and on tablets as much more as the letters grow.
 */
export function DictionaryProvider({ dictionary, children }: { dictionary: Dictionary; children: ReactNode }) {
  const { DeviceUtils, look, use } = dictionary;
  const size = use(({ instruction }) => instruction.textSizeApp);
  const unit = DeviceUtils.normalize(1000) / 1000;
  const style = {
    '--unit': `${unit}px`,
    '--more': `${(size ? TextSize[size] : 0) * unit}px`,
    '--primary': look.colors.primary_color,
    '--title': look.titleSize,
    '--ground': look.ground,
    '--regular': look.fonts.Regular,
    '--medium': look.fonts.Medium,
    '--bold': look.fonts.Bold,
    '--italic': look.fonts.Italic,
    '--bold-italic': look.fonts.BoldItalic,
    '--meaning': look.fonts[look.meaning],
  } as CSSProperties;
  return (
    <DictionaryContext value={dictionary}>
      <div className={styles.dictionary} style={style}>
        {children}
      </div>
    </DictionaryContext>
  );
}
